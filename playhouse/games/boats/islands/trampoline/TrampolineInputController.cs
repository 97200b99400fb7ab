using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>
/// The air over the trampoline: a tap gives the jumper power, and he jumps to where it was. It counts as soon as the finger lands.
/// </summary>
public sealed class TrampolineInputController : TouchTarget
{
    internal TrampolineController trampolineController = null!;

    /// <summary>Where the finger is.</summary>
    internal ParticleEmitter _sparks = null!;

    /// <summary>The more power, the higher it sounds.</summary>
    internal SoundSource _whistle = null!;

    private const int Sparks = 5;
    private const float PitchOfPower = 0.06f;

    private protected override int Priority => 10;

    public override bool TouchBegan(Vector2 screenPosition, int fingerId)
    {
        // A finger on the jumper takes him along.
        if (trampolineController.currentState == TrampolineController.TrampolineStates.Dragging)
            return false;
        Vector2 place = Camera.Main!.ToWorld(screenPosition);
        trampolineController.IncreaseJumpPower();
        if (trampolineController.ClickInRegion(place.X, place.Y))
            trampolineController.heroDestinationPosition = place;
        Answer(place);
        return true;
    }

    internal void Answer(Vector2 place)
    {
        _sparks.EmitAt(place, Sparks);
        _whistle.Pitch = 1 + PitchOfPower * trampolineController._currentJumpPower;
        _whistle.Play();
    }
}
