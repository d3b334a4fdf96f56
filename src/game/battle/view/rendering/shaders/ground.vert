attribute vec3 Position;
uniform mat4 ViewProjection;
uniform vec4 Map;                     // west, north, width, depth of the map in the world
uniform vec4 MaskPlace;               // the same of the view mask
uniform vec2 Ground;                  // relief (1 = landscape, 0 = flat map), screen pixels a map pixel at the distance one
uniform float Hatching;               // stripes per world unit
varying float vStripe;
varying vec4 vPlace;                  // xy on the whole map, zw in the view mask
varying float vScale;                 // screen pixels a map pixel
void main() {
    gl_Position = vec4(Position.x, Position.y * Ground.x, Position.z, 1.0) * ViewProjection;
    vPlace.xy = vec2(Position.x - Map.x, Map.y - Position.z) / Map.zw;
    vPlace.zw = vec2(Position.x - MaskPlace.x, MaskPlace.y - Position.z) / MaskPlace.zw;
    vStripe = (Position.x - Position.z) * Hatching;
    vScale = Ground.y / gl_Position.w;
}
