/*
 * Builds the recipe book, hidden or shown by a state machine with two triggers, "reset" and
 * "blink". While the "show" clip runs, it calls PotionsBook at set times, and the events of
 * PotionsBook, bound in AddTo, play the sounds and let the fruits on the table pop in. The fills
 * of the bottle and the patterns on the fruit are made once for all recipes and handed to
 * PotionsBook in dictionaries.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The recipe book. It pops up large, tells which fruits make which potion, and settles on the table.</summary>
internal static class RecipeBook
{
    private const int Order = 60;

    /// <summary>
    /// Both states are entered without a blend, so the book never shrinks or grows from a pose
    /// between them. "shut" holds it at scale zero. "show" keeps its last pose, which is the book
    /// at 0.56 of its size, moved to (-6.05, 1.1). Show is a property and not a field, so this
    /// initializer doesn't depend on the order of the static fields.
    /// </summary>
    private static readonly AnimatorMachine _machine = new()
    {
        Parameters = [Parameter.Trigger("reset"), Parameter.Trigger("blink")],
        States =
        [
            new("shut", new Clip("shut", 1, Clip.Scale(Clip.Middle, (0, 0))) { StaysAtEnd = true, SkipsBlend = true }),
            new("show", Show),
        ],
        FromAny = [new("shut", "reset") { Blend = 0 }, new("show", "blink") { Blend = 0 }],
    };

    /// <summary>First the potion, then the pattern, which goes on beating for a while.</summary>
    private static Clip Show => new("show", 4,
        Clip.Scale(Clip.Middle,
            (0, 0), (0.28f, 1.08f), (0.42f, 0.97f), (0.54f, 1), Key.Corner(2.7f, 1), (3.2f, 0.53f), (3.32f, 0.58f), (3.45f, 0.56f)),
        Clip.Turn(Clip.Middle, (0, -16), (0.3f, 4), (0.48f, 0), (2.7f, 0), (2.95f, 7), (3.2f, -3), (3.4f, 0)),
        Clip.Move(Clip.Middle, (0, 0, 0.2f), new(2.7f, 0, 0.2f, Interpolation.Corner), (3.2f, -6.05f, 1.1f)),
        Clip.Scale("Potion", (0, 0), (0.5f, 0), (0.72f, 1.2f), (0.86f, 0.94f), (1, 1)),
        Clip.Turn("Potion", (0.5f, -20), (0.75f, 9), (0.9f, -4), (1.05f, 0)),
        Clip.Scale("Fruit",
            (0, 0), (0.95f, 0), (1.17f, 1.2f), (1.31f, 0.94f), (1.45f, 1),
            (1.6f, 1), (1.75f, 1.12f), (1.95f, 1), (2.1f, 1.12f), (2.3f, 1)),
        Clip.Call<PotionsBook>(0.02f, book => book.PlaySound()),
        Clip.Call<PotionsBook>(2.7f, book => book.PlayBookMoveSound()),
        Clip.Call<PotionsBook>(3.2f, book => book.PlayFruitsAnimationSound()),
        Clip.Call<PotionsBook>(3.95f, book => book.MoveBookOnToTable()))
    { StaysAtEnd = true, SkipsBlend = true };

    /// <param name="table">On which the fruits lie that it asks for.</param>
    public static void AddTo(SceneObject room, PotionsFruitDrag table)
    {
        var thing = room.Add("Book", new SortingGroup { Order = Order });
        thing.Add(PotionsArt.Figure("book"));
        var bottle = thing.Add("Potion", at: (-2.1f, 0.05f));
        bottle.Transform.Scale = (1.75f, 1.75f, 1);
        // Keyed by color, so two recipes of the same color would make ToDictionary throw while the
        // room is built.
        var fills = PotionRecipe.All.ToDictionary(recipe => recipe.Color, bottle.AddFill);
        bottle.AddGlass();
        var fruit = thing.Add("Fruit", at: (2.08f, -0.12f));
        fruit.Transform.Scale = (2, 2, 1);
        var visual = FruitVisual.AddTo(fruit, "apple");
        thing.Add(new BoxCollider { Size = (8.8f, 5.8f) });
        var feedback = table.Get<FruitFeedback>()!;
        thing.Add(new RecipeFruit { _table = table, _feedback = feedback, _visual = visual });
        // The animator and PotionsBook share the book's object: the clip addresses "Potion" and
        // "Fruit" below it, and calls methods of PotionsBook. Renaming those children means
        // changing the clip too.
        var animator = thing.Add(new Animator(_machine));
        var book = thing.Add(new PotionsBook
        {
            _animator = animator,
            _fills = fills,
            _patterns = AddPatterns(visual),
        });
        book.BookShow.Add(() => PotionsSounds.Play("book-show"));
        book.BookMoveOnTable.Add(() => PotionsSounds.Play("book-move"));
        book.FruitsAnimate.Add(() => PotionsSounds.Play("fruits-come"));
        // The fruits on the table pop in on the same event as their sound, so the two stay
        // together if the clip's timing is changed.
        book.FruitsAnimate.Add(feedback.PopIn);
    }

    /// <summary>
    /// Adds one picture per recipe to the fruit. Patterns have to differ between recipes, since a
    /// second one with the same key would throw.
    /// </summary>
    private static Dictionary<PatternType, SceneObject> AddPatterns(FruitVisual visual) =>
        PotionRecipe.All.ToDictionary(recipe => recipe.Pattern, recipe =>
        {
            var picture = new SpriteRenderer
            {
                Sprite = PotionsArt.Pattern(recipe.Pattern),
                Masking = Masking.Inside,
                Order = FruitVisual.PatternOrder,
            };
            var pattern = visual.SceneObject.Add($"{recipe.Pattern}", picture);
            // All start hidden, as they lie on the same fruit and would otherwise cover each
            // other.
            pattern.Active = false;
            return pattern;
        });
}
