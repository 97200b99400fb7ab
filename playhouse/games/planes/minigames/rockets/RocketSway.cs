namespace Playhouse.Games.Planes;

/// <summary>The rocket's parts lean on each other like jelly: for a moment when one arrives, and without end once it is complete.</summary>
internal sealed class RocketSway : Component
{
    internal MainRocket _rocket = null!;

    /// <summary>How far a part leans, in degrees.</summary>
    private const float Lean = 3.2f;

    /// <summary>How far a wing flaps away from the hull, in degrees.</summary>
    private const float Flap = 9;

    /// <summary>The speed of the sway, in radians a second.</summary>
    private const float Beat = MathF.Tau * 1.25f;

    /// <summary>By how much a part sways later than the one below it, in radians.</summary>
    private const float Later = 0.7f;

    private const float Calms = 2.2f;

    private float _strength;
    private float _time;

    protected override void OnWake() => _rocket._partMoved.Add(isIn => _strength = isIn ? 1.6f : _strength);

    protected override void OnDisable() => _strength = 0;

    protected override void OnLateFrame()
    {
        if (_strength == 0)
            return;
        var rest = _rocket.IsComplete ? 1 : 0;
        _strength = Calc.MoveTowards(_strength, rest, Calms * Clock.FrameTime);
        _time = _strength == 0 ? 0 : _time + Clock.FrameTime;
        Bend();
    }

    /// <summary>Bends the rocket from the bottom up: each part follows the one below.</summary>
    private void Bend()
    {
        var (foot, shift, angle, delay) = (Vector3.Zero, Vector3.Zero, 0f, 0f);
        for (var i = 0; i < Transform.Children.Count; i++)
        {
            if (Transform.Children[i].Get<RocketParts>() is not { IsSettled: true } part)
                continue;
            var place = part.Transform.LocalPosition;
            var carried = foot + shift + Quaternion.AboutZ(angle) * (place - foot) - place;
            if (part.partType == SpawnController.PartType.Wing)
            {
                var side = place.X < foot.X ? -1 : 1;
                part.Bend(carried, angle + side * Flap * _strength * MathF.Sin(_time * Beat * 2));
                continue;
            }
            (foot, shift) = (place, carried);
            angle = Lean * _strength * MathF.Sin(_time * Beat - delay);
            delay += Later;
            part.Bend(shift, angle);
        }
    }
}
