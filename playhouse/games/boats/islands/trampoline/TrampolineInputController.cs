using static Playhouse.Games.Boats.TrampolineController;

namespace Playhouse.Games.Boats;

/// <summary>
/// The air over the trampoline: a tap gives the jumper power, and he jumps to where it was. It counts as soon as the finger lands. A finger
/// that stays on the cloth catches him when he comes down.
/// </summary>
public sealed class TrampolineInputController : TouchTarget
{
    internal TrampolineController trampolineController = null!;

    /// <summary>Fly where a finger lands.</summary>
    internal ParticleEmitter _sparks = null!;

    /// <summary>The more power, the higher it sounds.</summary>
    internal SoundSource _whistle = null!;

    private const int Sparks = 5;
    private const float PitchOfPower = 0.06f;
    private const int Nobody = -1;

    /// <summary>The finger that waits for him on the cloth.</summary>
    private int _catcher = Nobody;
    private Vector2 _catcherPlace;

    private protected override int Priority => 10;

    protected override void OnDisable()
    {
        _catcher = Nobody;
        base.OnDisable();
    }

    public override bool TouchBegan(Vector2 screenPosition, int fingerId)
    {
        // A finger on the jumper takes him along.
        if (trampolineController.currentState == TrampolineStates.Dragging)
            return false;
        var place = ToWorld(screenPosition);
        trampolineController.IncreaseJumpPower();
        if (trampolineController.ClickInRegion(place.X, place.Y))
            trampolineController.heroDestinationPosition = place;
        if (_catcher == Nobody && trampolineController.IsWhereHeStands(place))
        {
            _catcher = fingerId;
            _catcherPlace = screenPosition;
        }
        Answer(place);
        return true;
    }

    public override void TouchEnded(Vector2 screenPosition, int fingerId)
    {
        if (fingerId == _catcher)
            _catcher = Nobody;
    }

    /// <summary>He has landed. A finger that has waited for him has him from now on, and draws him as far as it has moved.</summary>
    internal void Catch()
    {
        if (_catcher != Nobody && trampolineController._heroController._heroDrag is { } jumper)
            TouchTargetDispatcher.Instance?.Offer(jumper, _catcherPlace, _catcher);
    }

    internal void Answer(Vector2 place)
    {
        _sparks.EmitAt(place, Sparks);
        _whistle.Pitch = 1 + PitchOfPower * trampolineController._currentJumpPower;
        _whistle.Play();
    }
}
