using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>The menu of a game, in a pause and at its end.</summary>
/// <typeparam name="TResult">What can be chosen in it; its zero is no choice.</typeparam>
public abstract class GameMenuPopup<TResult> : PopupForm where TResult : struct, Enum
{
    internal StarsView? _starsView;

    /// <summary>The hand for a child who rests in front of the menu.</summary>
    internal PressHint? _hint;

    public TResult Result { get; private set; }

    protected override void OnExpose()
    {
        base.OnExpose();
        Result = default;
        _starsView?.Expose();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        _starsView?.Dispose();
    }

    protected override void OnActivate()
    {
        // It outlives the scene; the hand doesn't.
        _hint?._hand = Scenes.Find<HintHand>()!;
        base.OnActivate();
    }

    /// <summary>Closes the menu with a choice. Of two buttons at once the first counts.</summary>
    protected void Leave(TResult result)
    {
        if (!IsOpen)
            return;
        Result = result;
        Hide();
    }
}
