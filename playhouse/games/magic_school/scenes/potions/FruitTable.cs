/*
 * Builds all five layouts of ten fruits and the drag component that works on them. AddTo makes a
 * PotionsFruitSetter for each layout, AddLayout fills it with fruits, and AddFruit puts together
 * the look, pattern and shadow of one. The collider passed in goes to the drag as the place where
 * fruits are dropped.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The table, on which ten fruits lie in one of five ways.</summary>
internal static class FruitTable
{
    /// <summary>Before the book, towards which they hop.</summary>
    private const int FruitOrder = 70;

    /// <summary>
    /// The order counts: each layout runs through this list from a different start.
    /// </summary>
    private static readonly string[] _kinds = ["apple", "pear", "strawberry", "orange", "plum", "blueberry"];

    /// <summary>Left and right of the cauldron and before it, below the book.</summary>
    private static readonly Vector2[][] _layouts =
    [
        [
            (-9, -2.2f), (-6.7f, -1.9f), (-4.4f, -2.2f), (-7.9f, -4.4f), (-5.4f, -4.5f),
            (9, -2.2f), (6.7f, -1.9f), (4.4f, -2.2f), (7.9f, -4.4f), (5.4f, -4.5f),
        ],
        [
            (-8.8f, -1.9f), (-7.5f, -3.4f), (-5.6f, -4.4f), (-3.3f, -4.8f), (-1.1f, -4.9f),
            (1.1f, -4.9f), (3.3f, -4.8f), (5.6f, -4.4f), (7.5f, -3.4f), (8.8f, -1.9f),
        ],
        [
            (-6.6f, -1.85f), (-8.8f, -3), (-4.5f, -3), (-6.6f, -4.5f), (-1.2f, -4.8f),
            (1.2f, -4.8f), (6.6f, -1.85f), (8.8f, -3), (4.5f, -3), (6.6f, -4.5f),
        ],
        [
            (-8.9f, -1.9f), (-5.2f, -1.9f), (-7, -3.2f), (-8.9f, -4.6f), (-5.2f, -4.6f),
            (0, -4.8f), (4.6f, -2.2f), (7.1f, -1.8f), (8.8f, -3.6f), (5.6f, -4.4f),
        ],
        [
            (-4.4f, -1.8f), (-6.8f, -2.4f), (-9, -3.4f), (-6.2f, -4.6f), (-3.4f, -4.5f),
            (3.4f, -4.5f), (6.2f, -4.6f), (9, -3.4f), (6.8f, -2.4f), (4.4f, -1.8f),
        ],
    ];

    /// <param name="mouth">Where fruits are let go.</param>
    public static PotionsFruitDrag AddTo(SceneObject room, Collider mouth)
    {
        // The layout's index is also its first kind, so the first layout begins with an apple and
        // the fifth with a plum.
        PotionsFruitSetter[] layouts = [.. _layouts.Select((places, index) => AddLayout(room, places, firstKind: index))];
        var drag = new PotionsFruitDrag
        {
            _potionsScreen = SchoolScreens.Potions,
            _fruitSettersArray = layouts,
            _cauldronCollider = mouth,
        };
        drag.FruitsPickUp.Add(() => PotionsSounds.Play("fruit-up"));
        drag.FruitsMoveBack.Add(() => PotionsSounds.Play("fruit-back"));
        // The box reaches from -6 to 0.8 in height and 10.65 to each side, so it covers all the
        // places in the layouts. A place outside it would need a larger box.
        room.Add("Table", at: (0, -2.6f), new BoxCollider { Size = (21.3f, 6.8f) }, drag, new FruitFeedback { _table = drag });
        return drag;
    }

    private static PotionsFruitSetter AddLayout(SceneObject room, Vector2[] places, int firstKind)
    {
        var fruits = room.Add("Fruits");
        // Kinds wrap round after six: in the fifth layout the fourth fruit is (4 + 3) % 6 = 1, a
        // pear. With ten places, four kinds appear twice. The patterns are keyed by recipe, and a
        // dictionary refuses duplicate keys, so no two recipes may share a pattern.
        return fruits.Add(new PotionsFruitSetter
        {
            _fruitsArray = [.. places.Select((place, index) => AddFruit(fruits, place, _kinds[(firstKind + index) % _kinds.Length]))],
            _patterns = PotionRecipe.All.ToDictionary(static recipe => recipe.Pattern, static recipe => PotionsArt.Pattern(recipe.Pattern)),
        });
    }

    private static PotionsFruit AddFruit(SceneObject fruits, Vector2 place, string kind)
    {
        var fruit = fruits.Add("Fruit", at: place, new SortingGroup { Order = FruitOrder });
        var visual = FruitVisual.AddTo(fruit, kind);
        // Has no sprite yet; the setter holds the pattern pictures and the fruit holds this
        // renderer.
        var pattern = new SpriteRenderer { Masking = Masking.Inside, Order = FruitVisual.PatternOrder };
        visual.SceneObject.Add("Pattern", pattern);
        // Must be a direct child of the fruit, because FruitShadow takes its parent as the fruit
        // and notes the parent's position at waking as home.
        fruit.Add("Shadow", at: (0.05f, -0.68f),
            new SpriteRenderer { Sprite = PotionsArt.Picture("fruit-shadow"), Order = -1 },
            new FruitShadow { _look = visual.Transform });
        return fruit.Add(new PotionsFruit { _pattern = pattern });
    }
}
