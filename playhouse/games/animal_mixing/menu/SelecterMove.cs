using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>Marks one of a menu's buttons with a highlight, and lifts it a little.</summary>
internal sealed class SelecterMove : SoleComponent<SelecterMove>
{
    /// <summary>The highlight, which becomes the third child of the marked button.</summary>
    internal LayoutRect selecter = null!;
    internal LayoutRect[] transformButtons = [];

    /// <summary>The anchored y at which the buttons rest.</summary>
    internal float initialYPosition;

    private const float Lift = 10;
    private const float MarkedScale = 1.07f;
    private const float Seconds = 0.3f;

    private int _previous;

    protected override void OnStart() => PublishIfFirst();

    public void MoveSelecter(int buttonId)
    {
        Move(transformButtons[_previous], initialYPosition, 1);
        selecter.SetParent(transformButtons[buttonId], Keep.Local);
        selecter.Index = 2;
        // From its rest: a button that is pressed again and again must not climb.
        Move(transformButtons[buttonId], initialYPosition + Lift, MarkedScale);
        _previous = buttonId;
    }

    private static void Move(LayoutRect button, float y, float scale)
    {
        Tweens.Kill(button);
        button.MoveAnchoredYTo(y, Seconds);
        button.ScaleTo(scale, Seconds);
    }
}
