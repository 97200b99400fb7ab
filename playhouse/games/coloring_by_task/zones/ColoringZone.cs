using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>A part of a picture that takes one color: its sprites, what is tapped, and its label.</summary>
internal sealed class ColoringZone : Component, IColoringZone
{
    internal readonly SceneEvent<IColoringZone> _coloringZoneEditorEvent = new();

    public IdentifiersData ZoneIdentifier { get; set; } = new();

    public Transform ZoneExerciseTransform { get; set; } = null!;

    public Transform ZoneTransform { get; set; } = null!;

    public Label ZoneExerciseText { get; set; } = null!;

    public Color ZoneColor { get; set; }

    public List<SpriteRenderer> SpriteRenderers { get; set; } = [];

    public void OnValueSet() => _coloringZoneEditorEvent.Raise(this);

    /// <summary>Paints the zone.</summary>
    public void DrawZone()
    {
        foreach (var renderer in SpriteRenderers)
            renderer.Color = ZoneColor;
    }
}
