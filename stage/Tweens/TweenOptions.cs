namespace Stage;

/// <summary>How a tween runs, said behind its making: <c>hat.MoveTo((3, 2), 0.5f).Ease(Ease.OutBack).OnDone(Pop)</c>.</summary>
public static class TweenOptions
{
    /// <summary>Waits before it begins; the values from which it starts are read only then.</summary>
    public static T Delay<T>(this T tween, float seconds) where T : Tween
    {
        tween.Settings.Delay = Math.Max(0, seconds);
        return tween;
    }

    /// <summary>Without one, single tweens end slowly (quadratic out) and sequences run evenly.</summary>
    /// <param name="amount">Overshoot, amplitude or number of swings, as the ease says; null for the usual one.</param>
    /// <param name="period">Of one elastic swing, as a share of the time; 0 for the usual one.</param>
    public static T Ease<T>(this T tween, Ease ease, float? amount = null, float period = 0) where T : Tween
    {
        tween.Settings.Ease(ease, amount, period);
        return tween;
    }

    /// <summary>Follows a curve whose times and values run from 0 to 1.</summary>
    public static T Ease<T>(this T tween, Curve curve) where T : Tween
    {
        tween.Settings.Ease(curve);
        return tween;
    }

    /// <summary>The end is a way from the start. A sequence hands this on to its parts.</summary>
    public static T Relative<T>(this T tween) where T : Tween
    {
        tween.Settings.IsRelative = true;
        return tween;
    }

    /// <param name="count">Passes in all; a negative number never ends.</param>
    public static T Loops<T>(this T tween, int count, Loop loop = Loop.Restart) where T : Tween
    {
        tween.Settings.Loops = count == 0 ? 1 : count;
        tween.Settings.Loop = loop;
        return tween;
    }

    public static T Endless<T>(this T tween, Loop loop = Loop.Restart) where T : Tween => tween.Loops(-1, loop);

    /// <summary>Goes on while game time is slowed or stopped.</summary>
    public static T InRealTime<T>(this T tween) where T : Tween
    {
        tween.Settings.IsRealTime = true;
        return tween;
    }

    /// <summary>Moves in the physics steps, for what pushes bodies.</summary>
    public static T InSteps<T>(this T tween) where T : Tween
    {
        tween.MoveToSteps();
        return tween;
    }

    /// <summary>A name by which <see cref="Tweens"/> finds it, among others.</summary>
    public static T Id<T>(this T tween, string id) where T : Tween
    {
        tween.Settings.Id = id;
        return tween;
    }

    /// <summary>Ends silently when this component is destroyed.</summary>
    public static T BoundTo<T>(this T tween, Component owner) where T : Tween
    {
        tween.Settings.Owner = owner;
        return tween;
    }

    /// <summary>Canceling kills it, and whoever waits for it goes on without an error.</summary>
    public static T KilledBy<T>(this T tween, CancellationToken token) where T : Tween
    {
        tween.Settings.Cancelling = token;
        return tween;
    }

    public static T OnStart<T>(this T tween, Action action) where T : Tween
    {
        tween.Started += action;
        return tween;
    }

    public static T OnLoop<T>(this T tween, Action action) where T : Tween
    {
        tween.Looped += action;
        return tween;
    }

    public static T OnUpdate<T>(this T tween, Action action) where T : Tween
    {
        tween.Updated += action;
        return tween;
    }

    public static T OnDone<T>(this T tween, Action? action) where T : Tween
    {
        tween.Done += action;
        return tween;
    }

    public static T OnKill<T>(this T tween, Action action) where T : Tween
    {
        tween.Killed += action;
        return tween;
    }
}
