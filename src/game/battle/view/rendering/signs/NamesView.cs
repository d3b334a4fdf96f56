using System.Numerics;
using Microsoft.Xna.Framework.Graphics;
using Color = Microsoft.Xna.Framework.Color;

namespace MapRoom.BattleView;

/// <summary>Town names in the near levels and country names in the widest. Glyphs are rasterised anew after a resize.</summary>
public sealed class NamesView : IDisposable
{
    private const float LetterHeight = 0.225f;

    /// <summary>Letter heights in pixels of the style; country names are as large as they appear in the widest level.</summary>
    private const int TownLetter = 38;
    private const float CountryLetterPerUnit = 24;

    /// <summary>Countries grow and shrink through the whole war: font sizes are quantised to fit one glyph atlas.</summary>
    private const float CountryLetterStep = 4;

    private static readonly Color TownInk = new(42, 33, 22), CountryInk = new(31, 25, 16), Glow = new(236, 226, 202);

    private readonly GraphicsDevice _device;
    private readonly Effect _effect;
    private readonly MapSigns _signs;
    private readonly CellGrid _grid;
    private readonly Func<Vector2, float> _heightAt;
    private readonly IReadOnlyList<ProvinceName> _provinces;
    private readonly CountryNameRenderer _countryNames;
    private GroundText? _towns, _countries;
    private float _letterScale;

    public NamesView(GraphicsDevice device, EffectShelf effects, MapSigns signs, CellGrid grid, Func<Vector2, float> heightAt,
        IReadOnlyList<ProvinceName> provinces, CountryNameRenderer countryNames)
    {
        (_device, _effect, _signs, _grid, _heightAt) = (device, effects.Make("picture", "picture"), signs, grid, heightAt);
        (_provinces, _countryNames) = (provinces, countryNames);
        countryNames.OnChanged += ShowCountries;
    }

    public void Draw(MapFrame frame)
    {
        if (frame.StyleScale != _letterScale)
            MakeLetters(frame.StyleScale);
        _device.Use(BlendState.AlphaBlend, DepthStencilState.DepthRead);
        Draw(_towns!, frame, frame.Look.relief, frame.Visible.Grow(2));
        Draw(_countries!, frame, frame.Look.countryNames, _grid.Ground);
    }

    public void Dispose()
    {
        _countryNames.OnChanged -= ShowCountries;
        ReleaseLetters();
    }

    private void Draw(GroundText text, MapFrame frame, float opacity, GroundRect visible)
    {
        if (opacity > 0)
            text.Draw(_effect.Set("ViewProjection", frame.ViewProjection).Set("Look", new Vector3(frame.Look.relief, opacity, 0.010f)),
                visible);
    }

    private void MakeLetters(float scale)
    {
        ReleaseLetters();
        _letterScale = scale;
        _towns = MakeText(_signs.townFont);
        _countries = MakeText(_signs.countryFont);
        foreach (var province in _provinces)
            if (province.IsSpecial)
                _towns.Add(new GroundWord(
                    province.Text, province.Near, Angle: 0, LetterHeight * province.NearSize, (int)(TownLetter * scale), Spacing: 0.10f,
                    TownInk, Glow));
        _towns.Build();
        ShowCountries();
    }

    private void ReleaseLetters()
    {
        _towns?.Dispose();
        _countries?.Dispose();
    }

    private void ShowCountries()
    {
        if (_countries == null)
            return;
        foreach (var country in _countryNames.countryNames)
            foreach (var region in country.regions)
                if (region.label is { } label)
                    _countries.Add(new GroundWord(label.text, label.center, label.angle * MathF.PI / 180, label.letterHeight,
                        GetCountryPixels(label.letterHeight), label.spacing, CountryInk, Color.Transparent));
        _countries.Build();
    }

    private int GetCountryPixels(float letterHeight) =>
        (int)(MathF.Ceiling(letterHeight * CountryLetterPerUnit / CountryLetterStep) * CountryLetterStep * _letterScale);

    private GroundText MakeText(byte[] font) => new(_device, new Letters(font, _letterScale > 1.5f ? 2048 : 1024), _grid, _heightAt);
}
