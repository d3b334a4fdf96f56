// Anti-aliases the edges of models, which wrote zero alpha. Other pixels are left sharp.
uniform sampler2D Picture;
uniform vec2 Texel;
varying vec2 vPlace;
const vec3 Brightness = vec3(0.299, 0.587, 0.114);
void main() {
    vec4 middle = texture2D(Picture, vPlace);
    vec4 upperLeft = texture2D(Picture, vPlace + vec2(-0.5, -0.5) * Texel);
    vec4 upperRight = texture2D(Picture, vPlace + vec2(0.5, -0.5) * Texel);
    vec4 lowerLeft = texture2D(Picture, vPlace + vec2(-0.5, 0.5) * Texel);
    vec4 lowerRight = texture2D(Picture, vPlace + vec2(0.5, 0.5) * Texel);
    float falling = dot((lowerRight - upperLeft).rgb, Brightness);
    float rising = dot((upperRight - lowerLeft).rgb, Brightness);
    vec2 along = vec2(rising - falling, rising + falling);
    along *= 0.75 * Texel / (length(along) + 0.02);
    vec3 soft = 0.5 * (texture2D(Picture, vPlace + along).rgb + texture2D(Picture, vPlace - along).rgb);
    vec4 around = 0.25 * (upperLeft + upperRight + lowerLeft + lowerRight);
    gl_FragColor = vec4(mix(mix(soft, around.rgb, 0.12), middle.rgb, step(0.99, around.a)), 1.0);
}
