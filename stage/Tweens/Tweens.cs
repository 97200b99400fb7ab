namespace Stage;

/// <summary>
/// Makes tweens of any value, and reaches all that run: by exactly the target that they move, or by their id. The parts
/// of a sequence answer only through it.
/// </summary>
public static class Tweens
{
    /// <summary>Moves a value to an end. Static lambdas keep it free of garbage.</summary>
    public static Tween To<T>(T target, Func<T, float> read, Action<T, float> write, float end, float seconds) where T : class =>
        new ValueTween<T, float, FloatInterpolator>(target, read, write, end, seconds);

    public static Tween To<T>(T target, Func<T, Vector2> read, Action<T, Vector2> write, Vector2 end, float seconds) where T : class =>
        new ValueTween<T, Vector2, Vector2Interpolator>(target, read, write, end, seconds);

    public static Tween To<T>(T target, Func<T, Vector3> read, Action<T, Vector3> write, Vector3 end, float seconds) where T : class =>
        new ValueTween<T, Vector3, Vector3Interpolator>(target, read, write, end, seconds);

    public static Tween To<T>(T target, Func<T, Color> read, Action<T, Color> write, Color end, float seconds) where T : class =>
        new ValueTween<T, Color, ColorInterpolator>(target, read, write, end, seconds);

    /// <summary>Hands every number on the way from one to the other to the action.</summary>
    public static Tween Between(float from, float to, float seconds, Action<float> show) =>
        new ValueTween<Action<float>, float, FloatInterpolator>(show, _ => from, static (show, value) => show(value), to, seconds);

    /// <summary>
    /// Calls the action later, once for each of its loops. Unlike a component's delay it ends with all tweens, and with a component only
    /// when bound to it.
    /// </summary>
    public static Tween Call(float seconds, Action action) => new IntervalTween(seconds).OnLoop(action);

    /// <summary>Moves nothing: a wait that can be killed, and ends with a component that it is bound to.</summary>
    public static Tween Interval(float seconds) => new IntervalTween(seconds);

    /// <summary>Ends them where they are.</summary>
    public static void Kill(object targetOrId) => ForEach(targetOrId, static t => t.Kill());

    public static void KillAll() => Host.Current.Tweens.ForEach(null, static t => t.Kill());

    /// <summary>Takes them to their ends, with all callbacks.</summary>
    public static void Finish(object targetOrId) => ForEach(targetOrId, static t => t.Finish());

    public static void Pause(object targetOrId) => ForEach(targetOrId, static t => t.Pause());

    public static void Resume(object targetOrId) => ForEach(targetOrId, static t => t.Resume());

    private static void ForEach(object targetOrId, Action<Tween> action)
    {
        ArgumentNullException.ThrowIfNull(targetOrId);
        Host.Current.Tweens.ForEach(targetOrId, action);
    }
}
