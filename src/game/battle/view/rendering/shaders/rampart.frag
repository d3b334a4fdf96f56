// A wall with square battlements on its left, outer side. Takes the uniforms of the plain line.
uniform vec4 Ink;
uniform vec4 Edge;
uniform vec4 Width;                   // reach, half width of the ink, width of the edge (pixels), battlement (world units)
varying vec2 vLine;
void main() {
    float across = vLine.x * Width.x;
    float fromMiddle = abs(fract(vLine.y / (2.0 * Width.w)) - 0.5) * 4.0 * Width.y;
    float wall = min(Width.y - across, across - 0.3 * Width.y);
    float battlement = min(Width.y - abs(across + 0.15 * Width.y) - 0.15 * Width.y, 0.9 * Width.y - fromMiddle);
    float inside = max(wall, battlement);
    gl_FragColor = mix(Edge * clamp(inside + Width.z + 0.5, 0.0, 1.0), Ink, clamp(inside + 0.5, 0.0, 1.0));
}
