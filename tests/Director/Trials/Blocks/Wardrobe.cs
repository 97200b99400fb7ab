/*
 * Sets up a doll and a rail with nine pieces of clothing, three looks for each of three slots. The
 * doll has one renderer per slot, and every piece on the rail is tied to a look and a slot, which
 * is what makes mixing possible. Slot and look numbers are the positions in the two tables, and
 * the skin, the worn renderers, the hung pieces and the examples all rely on them.
 */
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>A doll on her rug and a rail of clothes: what is touched she puts on, in any mix, or takes off again.</summary>
internal static class Wardrobe
{
    /// <summary>
    /// The scale of the pieces on the rail. Their touch areas are divided by it, as the collider is
    /// scaled along with the piece.
    /// </summary>
    private const float HungSize = 0.64f;

    /// <summary>
    /// The order decides the peg: "rain" hangs at a, "snow" at b and "star" at c. A fourth look
    /// would need a fourth letter in AddWardrobe, or the index runs past the end.
    /// </summary>
    private static readonly string[] _looks = ["rain", "snow", "star"];

    /// <summary>Each with its place on the doll, and the area in which its pieces are felt on the rail.</summary>
    private static readonly (string Kind, string Place, Vector2 Area)[] _slots =
        [("hat", "hat", (2.1f, 1.35f)), ("coat", "costume", (2.1f, 1.4f)), ("shoes", "shoes", (2.1f, 1.2f))];

    public static Doll AddWardrobe(this SceneObject meadow, Discoveries discoveries)
    {
        var rail = meadow.Add(Content.Figure("clothes-rail"), at: (11.8f, -3.75f)).Get<Figure>()!;
        meadow.Add("Rug", at: (6.6f, -3.85f), new SpriteRenderer { Sprite = Content.Art("rug") });
        var doll = meadow.Add(Content.Figure("doll"), at: (6.6f, -3.9f));
        doll.Add(new Animator(AnimatorMachine.Reactions("idle", "cheer", "laugh")));
        doll.WithTouchReaction("laugh", "meadow/giggle");

        var places = _slots.Select(slot => doll.Get<Figure>()!.Part(slot.Place));
        // One renderer for each slot, in the order of the slots, so that a slot number can be used
        // as an index into _worn.
        var wearer = doll.Add(new Doll { _worn = [.. places.Select(place => place.Add(new SpriteRenderer()))] });
        foreach (var worn in wearer._worn)
            worn.SceneObject.Add(new FliesIn());
        doll.OnTap(wearer.TakeOff);
        var skin = doll.AddSkin(wearer.Admire, wearer._worn.Select((worn, slot) => (slot, worn.SceneObject)));
        foreach (var (look, name) in _looks.Index())
        {
            skin.AddLook(look, _slots.Select((slot, number) => (number, Content.Art($"{slot.Kind}-{name}"))));
            foreach (var (slot, (kind, _, area)) in _slots.Index())
            {
                var piece = Content.Figure($"{kind}-{name}", HungSize);
                rail.Put($"{kind}-{"abc"[look]}", piece);
                // A hat is felt on 2.1 by 1.35 units: 2.1 / 0.64 is about 3.28 in the piece's own
                // measure, which its scale brings back to 2.1.
                piece.Add(new BoxCollider { Size = area / HungSize, IsTrigger = true });
                piece.Add(new FliesIn());
                piece.Dresses(look, slot, "rustle");
                wearer._hung.Add((slot, piece.GetBelow<SpriteRenderer>()!));
            }
        }

        // The middle look of each slot serves as the example, indexed by slot. The event below
        // passes only the slot, so another look of that slot counts as found too.
        var examples = _slots.Select(slot => rail.Part($"{slot.Kind}-b")).ToArray();
        foreach (var example in examples)
            discoveries.Offer(example, discoveries._hand.Tap);
        wearer._dressed.Add(slot => discoveries.Find(examples[slot]));
        return wearer;
    }
}
