uniform sampler2D Sea;                // colour by depth
uniform sampler2D Coast;              // rgb: SDF of the coast in map pixels, water negative
uniform vec3 CoastSteps;              // the weights of its channels
uniform sampler2D Mask;
uniform vec3 Water;                   // time, height of the waves, darkness of shadows
varying vec4 vPlace;
varying float vScale;
varying float vStripe;
void main() {
    vec3 colour = texture2D(Sea, vPlace.xy).rgb;
    vec4 mask = texture2D(Mask, vPlace.zw);
    float offshore = -dot(texture2D(Coast, vPlace.xy).rgb - 128.0 / 255.0, CoastSteps) * vScale;
    offshore += Water.y * sin(Water.x * 0.9 + vPlace.x * 260.0 + vPlace.y * 190.0);      // the lines breathe, nothing else moves
    vec3 near = clamp(1.1 - abs(offshore - vec3(4.0, 9.0, 15.0)), 0.0, 1.0);
    vec3 far = clamp(1.1 - abs(offshore - vec3(22.0, 30.0, 39.0)), 0.0, 1.0);
    float ink = dot(near, vec3(0.62, 0.50, 0.40)) + dot(far, vec3(0.30, 0.21, 0.13));
    colour = mix(colour, vec3(0.373, 0.498, 0.525), ink);
    colour = mix(colour, vec3(1.0, 0.96, 0.84), 0.28 * mask.b);
    float stripe = clamp(abs(fract(vStripe) - 0.5) * 10.0 - 3.0, 0.0, 1.0) * step(0.6, mask.a);      // only targets are hatched
    colour = mix(colour, vec3(0.42, 0.66, 0.26), (0.2 + 0.26 * stripe) * mask.a);
    colour = mix(colour, vec3(0.78, 0.16, 0.12), 0.2 * mask.g);
    gl_FragColor = vec4(colour * (1.0 - Water.z * min(1.0, 2.0 * mask.r)), 1.0);
}
