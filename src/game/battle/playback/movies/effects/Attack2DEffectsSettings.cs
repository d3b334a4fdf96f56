namespace MapRoom.Playback;

/// <summary>The asset "prefabs/map/effect/attack_2d_effects": the icons of a combat and of a destroyed garrison.</summary>
public sealed record Attack2DEffectsSettings(string battleSprite, string deadSprite);
