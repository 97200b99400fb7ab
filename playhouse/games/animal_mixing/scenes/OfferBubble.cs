using static Stage.Clip;

namespace Playhouse.Games.AnimalMixing;

/// <summary>The round holder in which a thing is offered.</summary>
internal static class OfferBubble
{
    /// <summary>Things in their places keep below 40, so that those on offer can be lifted over them.</summary>
    public const int Order = 45;

    private static readonly Clip _show = new("show", 0.45f, Scale(Middle, (0, 0), (0.28f, 1.1f), (0.45f, 1))) { SkipsBlend = true };
    private static readonly Clip _hide = new("hide", 0.4f, Scale(Middle, (0, 1), (0.12f, 1.1f), (0.4f, 0))) { StaysAtEnd = true };

    private static readonly Clip _wait = new("wait", 24, Turn("rim", Key.Linear(0, 0), Key.Linear(24, -360))) { Loops = true };

    /// <param name="showState">The state that makes it appear. The trigger and the state "Hide" take it away.</param>
    public static Animator Add(SceneObject parent, string name, Vector2 at, float scale, string showState)
    {
        var bubble = Content.Figure("bubble", scale);
        parent.Add(name, at, new SortingGroup { Order = Order }, bubble);
        return bubble.Add(new Animator(new AnimatorMachine
        {
            Parameters = [Parameter.Trigger("Hide")],
            States = [new(showState, _show) { Transitions = [new("Wait")] }, new("Wait", _wait), new("Hide", _hide)],
            FromAny = [new("Hide", "Hide")],
        }));
    }
}
