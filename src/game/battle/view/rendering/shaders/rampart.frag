// A wall that covers the border line, with square battlements on its left, outer side. Takes the uniforms of line.frag.
uniform vec4 Ink;
uniform vec4 Edge;
uniform vec4 Width;                   // reach, half width of the ink, width of the edge (pixels), battlement (world units)
varying vec2 vLine;
void main() {
    float across = vLine.x * Width.x;
    float fromMiddle = abs(fract(vLine.y / (2.0 * Width.w)) - 0.5) * 4.0 * Width.y;
    float wall = 0.25 * Width.y - abs(across);
    float battlement = min(0.5 * Width.y - abs(across + 0.5 * Width.y), 0.65 * Width.y - fromMiddle);
    float inside = max(wall, battlement);
    gl_FragColor = mix(Edge * clamp(inside + Width.z + 0.5, 0.0, 1.0), Ink, clamp(inside + 0.5, 0.0, 1.0));
}
