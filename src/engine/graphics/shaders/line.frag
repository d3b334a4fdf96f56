uniform vec4 Ink;
uniform vec4 Edge;                    // colour around the ink
uniform vec4 Width;                   // reach, half width of the ink, width of the edge (pixels), dash (world units)
varying vec2 vLine;
void main() {
    float across = abs(vLine.x) * Width.x;
    float ink = clamp(Width.y + 0.5 - across, 0.0, 1.0);
    float edge = Width.z > 0.0 ? clamp(Width.y + Width.z + 0.5 - across, 0.0, 1.0) : 0.0;
    float dash = Width.w > 0.0 ? step(fract(vLine.y / (2.0 * Width.w)), 0.5) : 1.0;
    gl_FragColor = mix(Edge * edge, Ink, ink) * dash;
}
