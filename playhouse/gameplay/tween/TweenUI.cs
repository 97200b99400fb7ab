namespace Playhouse.Gameplay;

/// <summary>
/// The tweens of books and the interface: <c>TweenUI.Move(page, 0.5f).ToY(0).Tags("turn").Start()</c>. Unlike the stage's tweens
/// they outlive scenes and their targets, so whoever starts one stops it. The one component of this class drives them all.
/// </summary>
public sealed partial class TweenUI : Component
{
    private static readonly PerRun<RunningList> _running = new(static () => new RunningList());
    private static readonly PerRun<TweenUI?> _instance = new();

    private TweenUI() { }

    private static RunningList Running => _running.Value;

    protected override void OnFrame() => Running.Advance();

    /// <summary>A number for a callback: evenly from 0 to 1, unless it is told otherwise.</summary>
    public static TweenValue Value(float time = 1, float delay = 0) => Make<TweenValue>(null, time, delay);

    /// <param name="target">A component or a scene object.</param>
    public static TweenMove Move(object target, float time = 1, float delay = 0) => Make<TweenMove>(target, time, delay);

    /// <inheritdoc cref="Move"/>
    public static TweenRotate Rotate(object target, float time = 1, float delay = 0) => Make<TweenRotate>(target, time, delay);

    /// <inheritdoc cref="Move"/>
    public static TweenScale Scale(object target, float time = 1, float delay = 0) => Make<TweenScale>(target, time, delay);

    /// <summary>Like all tweens, it does nothing until it is started.</summary>
    public static TweenDelay Delay(float time, Action? action) => new() { time = MathF.Max(time, 0), onComplete = action };

    /// <summary>A number that names no ease gives the usual one, <see cref="Ease.easeInOutQuad"/>.</summary>
    public static Func<float, float> GetEaseFunction(EaseType type) => Ease.Of(type);

    private static T Make<T>(object? target, float time, float delay) where T : Base, new() =>
        new() { target = target, time = MathF.Max(time, 0), runningTime = -delay };

    /// <summary>Makes the component that drives all tweens. The first tween does so too.</summary>
    internal static void WakeDriver() => _instance.Value ??= Scenes.Permanent.Root.Add("Tween").Add(new TweenUI());

    private static Transform? TransformOf(object? target) => target switch
    {
        Component component => component.Transform,
        SceneObject sceneObject => sceneObject.Transform,
        _ => null,
    };
}
