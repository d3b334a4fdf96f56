// Anti-aliases the edges of models, which wrote zero alpha: three taps find an edge's direction and two blur along it.
// Elsewhere those two fall on the pixel itself, which stays sharp.
uniform sampler2D Picture;
uniform vec2 Texel;
varying vec2 vPlace;
const vec3 Brightness = vec3(0.299, 0.587, 0.114);
void main() {
    vec4 upperLeft = texture2D(Picture, vPlace + vec2(-0.5, -0.5) * Texel);
    vec4 upperRight = texture2D(Picture, vPlace + vec2(0.5, -0.5) * Texel);
    vec4 lower = texture2D(Picture, vPlace + vec2(0.0, 0.5) * Texel);
    vec4 around = 0.25 * (upperLeft + upperRight) + 0.5 * lower;
    float isModel = step(around.a, 0.99);
    vec2 along = vec2(dot((around - lower).rgb, Brightness) * 2.0, dot((upperRight - upperLeft).rgb, Brightness));
    along *= isModel * 0.75 * Texel / (length(along) + 0.01);
    vec3 soft = 0.5 * (texture2D(Picture, vPlace + along).rgb + texture2D(Picture, vPlace - along).rgb);
    gl_FragColor = vec4(mix(soft, around.rgb, 0.12 * isModel), 1.0);
}
