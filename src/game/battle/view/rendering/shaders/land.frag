uniform sampler2D Paper;              // terrain colour, hillshade
uniform sampler2D Owners;             // owner's colour, border glow
uniform sampler2D Coast;              // rgb: SDF of the coast in map pixels; a: wooded above one half, 0 over lakes
uniform vec3 CoastSteps;              // the weights of its channels
uniform sampler2D Mask;               // shadows, enemy cover, lightened provinces, marked provinces
uniform sampler2D Grain;              // tiling detail: brightness, bumps
uniform vec4 Lamp;                    // colour of the light, darkness of shadows
uniform vec4 Tint;                    // share of the owner's colour, the same at the border, strength of the light, of the grain
uniform float Dryness;                // 1 fills the lakes with land
varying vec4 vPlace;
varying float vScale;
varying float vStripe;
void main() {
    vec4 paper = texture2D(Paper, vPlace.xy);
    vec4 owner = texture2D(Owners, vPlace.xy);
    vec4 mask = texture2D(Mask, vPlace.zw);
    vec2 grain = texture2D(Grain, vPlace.xy * vec2(48.0, 30.0)).rg - 0.5;
    vec4 coast = texture2D(Coast, vPlace.xy);
    float inland = dot(coast.rgb - 128.0 / 255.0, CoastSteps) * vScale;
    inland += Dryness * max(0.0, 0.18 - coast.a) * 200.0;
    float wood = clamp((coast.a + 0.12 * grain.x - 0.5) * 22.0 + 0.5, 0.0, 1.0);
    vec3 colour = mix(paper.rgb, vec3(0.624, 0.682, 0.482), 0.42 * wood);
    colour = mix(colour, owner.rgb, mix(Tint.x, Tint.y, owner.a * owner.a));
    colour *= Lamp.rgb * (1.0 + Tint.z * (2.0 * paper.a - 1.0) + Tint.w * (grain.x + Tint.z * grain.y));
    colour = mix(colour, vec3(1.0, 0.96, 0.84), 0.32 * mask.b);
    float stripe = clamp(abs(fract(vStripe) - 0.5) * 10.0 - 3.0, 0.0, 1.0) * step(0.6, mask.a);      // only targets are hatched
    colour = mix(colour, vec3(0.42, 0.66, 0.26), (0.2 + 0.26 * stripe) * mask.a);
    colour = mix(colour, vec3(0.78, 0.16, 0.12), 0.2 * mask.g);
    colour *= 1.0 - Lamp.a * min(1.0, 2.0 * mask.r);
    colour = mix(vec3(0.235, 0.29, 0.282), colour, clamp(inland - 0.35, 0.0, 1.0));
    float cover = clamp(inland + 1.35, 0.0, 1.0);
    gl_FragColor = vec4(colour * cover, cover);
}
