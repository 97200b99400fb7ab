/*
 * Shows the chosen food amid turning rays and sparks, then sends it down to the panel. Make builds
 * the scene and gives FlightFinalAnimation the object to show and a drawing of every food; its
 * events then run the rest. StartFinalAnimation brings the food to the middle, MoveFoodToScroll
 * shrinks it and lets it jump away, and _counted passes the end on to the caller.
 */
using Playhouse.Gameplay;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The chosen food, large and in full glory, until it goes to its place in the panel.</summary>
internal static class FlightCelebration
{
    /// <summary>
    /// The layers follow from the raccoon's 20: rays at 19 behind it, sparks at 25 and the food at
    /// 26 before it.
    /// </summary>
    private const int Order = FlightHero.Order + 4;
    private const float FoodSize = 2.2f;

    /// <summary>As large as it lies in the panel.</summary>
    private const float PanelFoodSize = 0.9f;
    private const float WaySeconds = 0.55f;

    private static readonly Vector3 _place = (0, 0.7f);
    private static readonly Vector3 _panelMiddle = (0, -4.4f);

    /// <summary>
    /// One full turn in 24 seconds at even speed brings the rays back to where they began, so the
    /// loop shows no jolt.
    /// </summary>
    private static readonly AnimatorMachine _glory = new()
    {
        States =
        [
            new("glory", new Clip("glory", 24,
                Turn("rays", Key.Linear(0, 0), Key.Linear(24, -360)),
                Scale("rays", ToAndFro(24, 12, 1, 1.08f)),
                Turn("sways", ToAndFro(24, 10, -7, 7)),
                Lift("sways", ToAndFro(24, 15, -0.12f, 0.12f))) { Loops = true }),
        ],
    };

    /// <param name="counted">All is over, and the panel has the food.</param>
    public static SceneObject Make(Action counted)
    {
        var celebration = new SceneObject("Celebration");
        var ending = celebration.Add("Ending", at: _place, new Animator(_glory));
        ending.Add("rays", Picture("flight-rays", FlightHero.Order - 1)).Transform.Scale = (1.7f, 1.7f, 1);
        ending.Add("Sparks", MakeSparks());
        var food = ending.Add("Food", new PopInOnEnable());
        // The glory clip turns and lifts this inner object, while the jump and the shrinking act
        // on the food around it. On a single object they would contend for the same transform.
        var sways = food.Add("sways");
        var animation = celebration.Add(new FlightFinalAnimation
        {
            _finalAnimationObject = ending,
            _foodAnimationItems = [.. PanelElements.Foods.Select(name => new FoodAnimationItem(name, Draw(sways, name)))],
        });
        animation.StartFinalAnimation.Add(() =>
        {
            // The jump to the panel has moved the food away, so it must return to the middle
            // before it is shown again.
            food.Transform.LocalPosition = Vector3.Zero;
            food.Active = true;
            FlightSounds.Play("flight-feast");
        });
        animation.MoveFoodToScroll.Add(() =>
        {
            FlightSounds.Play("flight-to-panel");
            // The drawing itself has scale 2.2, so its parent shrinks to 0.9 / 2.2, about 0.41.
            // Both movements take 0.55 seconds: the food has the panel's size just as it lands and
            // is switched off.
            food.Transform.ScaleTo(PanelFoodSize / FoodSize, WaySeconds).Ease(Ease.InSine);
            food.Transform.JumpTo(_panelMiddle, height: 1.4f, count: 1, WaySeconds).OnDone(() => food.Active = false);
        });
        animation._counted.Add(counted);
        return celebration;
    }

    private static SceneObject Draw(SceneObject food, FoodName name)
    {
        var drawing = FileNames.Of(GameType.Food, name);
        var picture = food.Add(drawing, new SpriteRenderer { Sprite = Content.Art(drawing), Order = Order + 2 });
        picture.Transform.Scale = (FoodSize, FoodSize, 1);
        return picture;
    }

    private static SpriteRenderer Picture(string drawing, int order) => new() { Sprite = FlightRoom.Art(drawing), Order = order };

    /// <summary>
    /// Sparks grow from nothing during the first 30% of their life and shrink away by its end, so
    /// none appears or vanishes suddenly.
    /// </summary>
    private static ParticleEmitter MakeSparks() => new()
    {
        Sprites = [Content.Art("shared/little-star"), Content.Art("shared/twinkle")],
        Order = Order + 1,
        Shape = new RoundShape { Size = (3, 3) },
        Rate = 14,
        Speed = (1.5f, 4),
        Life = (0.8f, 1.6f),
        Size = (0.5f, 1.3f),
        Turn = (0, 360),
        Spin = (-90, 90),
        StartColor = ReactionProps.Mix("#ffd34e", "#ffffff", "#ff9fb6", "#8fd3f4"),
        SizeOverLife = Curve.Through((0, 0), (0.3f, 1), (1, 0)),
    };
}
