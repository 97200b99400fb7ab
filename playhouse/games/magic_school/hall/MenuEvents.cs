using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What happens in the hall to the raccoon and to an element that a finger carries.</summary>
public sealed class MenuEvents : SoleComponent<MenuEvents>
{
    /// <summary>The hall is to be panned, though a finger holds something.</summary>
    public SceneEvent Scroll { get; } = new();

    /// <summary>True to the right. It comes in each frame.</summary>
    public SceneEvent<bool> ScrollInDirection { get; } = new();

    public SceneEvent HeroDragStart { get; } = new();

    public SceneEvent HeroDragEnd { get; } = new();

    public SceneEvent HeroSimpleTap { get; } = new();

    /// <summary>A finger moves on the raccoon, not far enough to lift it. It comes in each frame.</summary>
    public SceneEvent HeroDragLaughStart { get; } = new();

    public SceneEvent HeroDragLaughEnd { get; } = new();

    public SceneEvent ElementDragStart { get; } = new();

    public SceneEvent ElementDrag { get; } = new();

    public SceneEvent ElementDragEnd { get; } = new();

    /// <summary>An element was let go at a place; with the trigger of what the raccoon does if that is on it.</summary>
    public SceneEvent<(Vector3 Position, string AnimationTrigger)> CheckElementDropPosition { get; } = new();

    public SceneEvent ElementDropSuccess { get; } = new();

    /// <summary>With the trigger of the raccoon's answer, right after <see cref="ElementDropSuccess"/>.</summary>
    public SceneEvent<string> ElementDropSuccessAnimateTrigger { get; } = new();

    public SceneEvent ElementDropFail { get; } = new();

    /// <summary>The element that a finger carries.</summary>
    public Transform? selectedElement { get; set; }

    protected override void OnWake() => Publish();
}
