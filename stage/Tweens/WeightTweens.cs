namespace Stage;

/// <summary>Tweens for the weights of animator layers and constraints, which fade them in and out.</summary>
public static class WeightTweens
{
    public static Tween WeightTo(this LayerPlayer layer, float end, float seconds) =>
        Tweens.To(layer, static l => l.Weight, static (l, v) => l.Weight = v, end, seconds);

    public static Tween WeightTo(this Constraint constraint, float end, float seconds) =>
        Tweens.To(constraint, static c => c.Weight, static (c, v) => c.Weight = v, end, seconds);
}
