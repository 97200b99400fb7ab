using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Something that brings out one thing after the other on a slider.</summary>
internal static class SlidingDispenser
{
    public const float Seconds = 0.8f;

    private const string ShouldSlide = "ShouldSlide";
    private const string HasThing = "HasThing";

    /// <param name="slides">Brings the slider out. It takes as long as <see cref="Seconds"/> says.</param>
    /// <param name="offers">The slider is outside.</param>
    /// <param name="returns">Takes the empty slider back in less than half a second.</param>
    public static AnimatorMachine Machine(Clip slides, Clip offers, Clip returns) => new()
    {
        Parameters = [Parameter.Bool(ShouldSlide), Parameter.Bool(HasThing)],
        States =
        [
            new("still")
            {
                // What has slid out while nobody was near is there already.
                Transitions = [new(slides.Name, ShouldSlide) { Blend = 0 }, new(offers.Name, HasThing) { Blend = 0 }],
            },
            new(slides.Name, slides) { Transitions = [new(offers.Name) { Blend = 0 }] },
            new(offers.Name, offers) { Transitions = [new(returns.Name, $"!{HasThing}") { Blend = 0.05f }] },
            new(returns.Name, returns) { Transitions = [new("still")] },
        ],
    };

    /// <param name="from">The thing's place inside of the drawing.</param>
    /// <param name="way">To where the slider brings it.</param>
    /// <param name="slides">A sound.</param>
    /// <param name="answer">A sound for a finger.</param>
    public static SceneObject Make(
        string drawing, AnimatorMachine machine, Vector2 from, Vector2 way, string slides, string answer, Template[] things)
    {
        var picture = IslandProp.Make(drawing, "front");
        var moves = picture.Add(new Animator(machine));
        var shelf = new ObjectOnSlider
        {
            _templates = things,
            _onShelfRotation = 0,
            _onShelfOrder = IslandProp.Inside,
            _hiddenOrder = IslandProp.Inside,
            _duration = Seconds,
            sliderAnimator = moves,
        };
        shelf._onAdd.Add(IslandProp.Sound(slides));
        shelf._onAdd.Add(() => moves.Set(HasThing, true));
        shelf._onTake.Add(() => moves.Set(HasThing, false));
        var place = picture.Add("Slider", at: from, shelf);
        shelf.destinationPoint = place.Add("Outside", at: way).Transform;
        return new SceneObject($"Toy {drawing}", picture, new TouchReaction { _sound = Content.Sound(answer) });
    }
}
