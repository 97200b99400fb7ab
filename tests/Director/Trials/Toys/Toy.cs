using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Toys;

/// <summary>Answers the finger that takes it, and stays in its part of the room.</summary>
internal class Toy : DragAndDrop
{
    /// <summary>Where its origin may be.</summary>
    internal Rect _room;
    internal SoundClip _sound = null!;

    /// <summary>Is glad when the toy is taken.</summary>
    internal Animator _figure = null!;
    internal string _joy = "happy";

    // Two frames behind a moving finger: enough to smooth its jitter, too little to be felt.
    public Toy() => _smooth = 0.06f;

    protected override void OnStarted() => OnPointerDownHandle += Greet;

    protected override void Move(Vector2 delta)
    {
        var wanted = lastObjectPosition + delta;
        Vector2 allowed = (Calc.Clamp(wanted.X, _room.X, _room.Right), Calc.Clamp(wanted.Y, _room.Y, _room.Top));
        base.Move(allowed - lastObjectPosition);
    }

    private void Greet()
    {
        _sound.PlayOnce(0.6f);
        _figure.Set(_joy);
    }
}
