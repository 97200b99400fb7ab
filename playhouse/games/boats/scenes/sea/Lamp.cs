using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>A lamp, or all windows of a house. When somebody knocks it flickers and shines for a moment, by day too.</summary>
internal sealed class Lamp : Component
{
    private const float Flicker = 0.12f;
    private const float Seconds = 1.8f;

    private SpriteRenderer[] _pictures = [];
    private Material? _usual;

    protected override void OnWake()
    {
        _pictures = [.. SceneObject.GetAllBelow<SpriteRenderer>(Search.All)];
        _usual = _pictures.FirstOrDefault()?.Material;
    }

    protected override void OnDisable() => GoOut();

    public void Shine()
    {
        CancelDelays();
        Switch(true);
        Delay(() => Switch(false), Flicker);
        Delay(() => Switch(true), 2 * Flicker);
        Delay(GoOut, Seconds);
    }

    private void GoOut()
    {
        Switch(true);
        foreach (var picture in _pictures)
            picture.Material = _usual;
    }

    private void Switch(bool isOn)
    {
        foreach (var picture in _pictures)
            (picture.Enabled, picture.Material) = (isOn, null);
    }
}
