using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The panel's strip of elements.</summary>
public sealed class ScrollMenuDragManager : SoleComponent<ScrollMenuDragManager>
{
    /// <summary>The strip takes fingers.</summary>
    public bool canDrag { get; set; } = true;

    /// <summary>The panel may be opened and closed.</summary>
    public bool canShowPanel { get; set; } = true;

    protected override void OnWake() => Publish();
}
