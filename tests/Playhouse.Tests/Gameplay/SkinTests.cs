/*
 * Tests the dressing of dolls: a look and a slot, both named by numbers, choose a picture for one
 * part of a doll. Most tests build a doll with AddDoll, send the numbers to all dolls with Wear or
 * to a single one, and read the result as text with LookOf. The remaining ones check the lookup of
 * slots, the errors for unfit objects and the way of a decal to its applier, using small stubs at
 * the end of the class. A counter of cheers shows whether a doll reacted, even if its look stayed
 * the same.
 */
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class SkinTests : IDisposable
{
    private const int Hat = 1;
    private const int Shoes = 2;
    private const int Pirate = 1;
    private const int Queen = 2;

    private readonly TestHost _host = new();
    private int _cheers;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_touched_thing_dresses_the_doll_in_its_look()
    {
        _host.Root.Add("Camera", new Camera());
        var doll = AddDoll("Doll");
        // The sound does not exist, and the doll must be dressed all the same.
        _host.Root.Add("Crown", new BoxCollider()).Dresses(Queen, Hat, "no-such-sound");
        new Driver().Tap("Crown");
        Assert.Equal(("crown -", 1), (LookOf(doll), _cheers));
    }

    [Theory]
    [InlineData(Pirate, Hat, "tricorn -", 1)]
    [InlineData(Queen, Shoes, "- -", 1)]
    [InlineData(7, Hat, "- -", 1)]
    [InlineData(Pirate, 7, "- -", 0)]
    public void What_a_look_or_a_doll_does_not_have_changes_nothing(int look, int slot, string seen, int cheers)
    {
        var doll = AddDoll("Doll");
        Wear(look, slot);
        Assert.Equal((seen, cheers), (LookOf(doll), _cheers));
    }

    [Fact]
    public void All_dolls_dress_that_are_awake_or_only_the_one_that_is_meant()
    {
        SceneObject[] dolls = [AddDoll("A"), AddDoll("B"), AddDoll("C")];
        // Wear reaches dolls that are active, so the third keeps its bare look.
        dolls[2].Active = false;
        Wear(Pirate, Hat);
        Assert.Equal(["tricorn -", "tricorn -", "- -"], dolls.Select(LookOf));

        var crown = _host.Root.Add("Crown").Add(new SlotIdentifierTransmitter { _skinId = Id(Queen), _slotId = Id(Hat) });
        crown.TransmitIdWithSkin(dolls[0]);
        // The crown itself has no skin, and the second doll is already destroyed when its turn
        // comes. Both calls must change nothing and throw nothing.
        crown.TransmitIdWithSkin(crown.SceneObject);
        dolls[1].DestroyNow();
        crown.TransmitIdWithSkin(dolls[1]);
        Assert.Equal(["crown -", "tricorn -", "- -"], dolls.Select(LookOf));
    }

    [Fact]
    public void A_copied_doll_has_slots_of_its_own()
    {
        var doll = AddDoll("Doll");
        var copy = doll.Copy();
        // With the original's listener off, only the copy can react. If the copy still pointed to
        // the original's slots, the boots would appear on the original.
        doll.Get<SkinChangerProxy>()!.Enabled = false;
        Wear(Pirate, Shoes);
        Assert.Equal(("- -", "- boots"), (LookOf(doll), LookOf(copy)));
    }

    [Fact]
    public void Looks_go_with_their_doll()
    {
        var doll = AddDoll("Doll");
        Assert.Contains("living tricorn", Census.OfEverything().Counts.Keys);
        doll.DestroyNow();
        // The census is taken after one more frame, so that whatever is released at the end of a
        // frame is gone too.
        _host.Frame();
        Assert.DoesNotContain("living tricorn", Census.OfEverything().Counts.Keys);
    }

    [Fact]
    public void Only_the_same_numbers_in_the_same_order_name_a_slot()
    {
        var (first, second) = (new Place(1, 2), new Place(2, 1));
        var skin = _host.Root.Add("Doll").Add(new Skin { _slots = [first, second, new Place(1, 2)] });
        Assert.Same(second, skin.GetSlot(Id(2, 1)));
        Assert.Same(first, skin.GetSlot(Id(1, 2)));
        // The beginning of an identifier is not enough: 1 does not match 1, 2. Of two slots with
        // equal numbers the first one is returned.
        Assert.Null(skin.GetSlot(Id(1)));
        // A slot whose object is destroyed must not be returned any more, although it is still in
        // the list.
        first.GetSlot().DestroyNow();
        Assert.NotSame(first, skin.GetSlot(Id(1, 2)));
    }

    [Fact]
    public void An_object_that_can_not_be_dressed_is_named()
    {
        // The head is a bare object without the component any of the three changers works on. Each
        // must throw and give the path of the object, so that it can be found in the scene.
        var slot = new Slot { _target = _host.Root.Add("Doll").Add("Head") };
        var part = new SkinPart { _skinPart = new SceneObject("Hat", new SpriteProvider()) };
        foreach (var changer in (ISkinChangerBehaviour[])[new SkinSpriteChanger(), new SkinSceneObjectChanger(), new SkinChangerDecals()])
            Assert.Contains("\"Doll/Head\" needs", Assert.Throws<InvalidOperationException>(() => changer.ChangeSkin(slot, part)).Message);
    }

    [Fact]
    public void A_decal_goes_to_the_first_applier_that_knows_a_number_of_it_and_nowhere_without_one()
    {
        var heard = new List<string>();
        var piece = _host.Root.Add("Piece").Add(new DecalApplierHub
        {
            _decalsAppliers =
            [
                new(Id(1), new Applier("A", heard)),
                new(Id(2, 3), new Applier("B", heard)),
                new(Id(3), new Applier("C", heard)),
            ],
        });
        var stack = _host.Root.Add("Stack", new Stack { _last = piece.SceneObject }, new SkinChangerDecals());
        var slot = new Slot { _identifier = Id(Hat), _target = stack };
        // For 3 and 7 both B and C know the 3, and B comes first in the list, so C hears nothing.
        // The 7 alone and the empty list match no applier.
        foreach (var ids in (int[][])[[3, 7], [7], []])
        {
            var template = new Template("blot", () => new SceneObject("", new ObjectIdentifier { _identifiersData = new(ids) }));
            stack.Get<ISkinChangerBehaviour>()!.ChangeSkin(slot, new SkinPart { _skinPart = template.MakeAsleep() });
        }
        // An object without any identifier component is passed over as well, so the list keeps its
        // single entry.
        piece.Apply(new SceneObject("no numbers"));
        Assert.Equal(["B blot(copy)"], heard);
    }

    private SceneObject AddDoll(string name)
    {
        var doll = _host.Root.Add(name, new SceneObject("Head"), new SceneObject("Feet"));
        // The head comes before the feet among the children, and LookOf relies on this. The second
        // crown repeats a look and slot that are taken; the tests expect the first one to be worn.
        doll.AddSkin(dressed: () => _cheers++, (Hat, doll.Child("Head")!), (Shoes, doll.Child("Feet")!))
            .AddLook(Pirate, (Hat, Picture("tricorn")), (Shoes, Picture("boots")))
            .AddLook(Queen, (Hat, Picture("crown")))
            .AddLook(Queen, (Hat, Picture("second crown")));
        return doll;
    }

    private static Identifier Id(params int[] numbers) => new(numbers);

    private static Sprite Picture(string name) => new(new Texture(1, 1)) { Name = name };

    /// <summary>
    /// The look comes first and the slot second. Hat and Pirate are both 1, so swapped arguments
    /// would go unnoticed by the compiler and by some of the tests.
    /// </summary>
    private static void Wear(int look, int slot) => SlotIdentifierTransmitter.TransmitId(Id(look), Id(slot));

    /// <summary>
    /// Gives one word per child in order, with "-" for a part without a picture: "tricorn -" is a
    /// hat and no shoes. Each child needs a SpriteRenderer, or this throws.
    /// </summary>
    private static string LookOf(SceneObject doll) =>
        string.Join(' ', doll.Transform.Children.Select(place => place.Get<SpriteRenderer>()!.Sprite?.Name ?? "-"));

    private sealed class Place(params int[] ids) : ISlotBehaviour
    {
        /// <summary>
        /// Each place has an object of its own, so a test can destroy one without touching the
        /// others.
        /// </summary>
        private readonly SceneObject _object = new("Place");
        private readonly Identifier _id = new(ids);

        public SceneObject GetSlot() => _object;

        public IObjectIdentifier GetIdentifier() => _id;

        public void DoSkinChangedAction() { }
    }

    private sealed class Applier(string name, List<string> heard) : IDecalApplierBehaviour
    {
        public void Apply(SceneObject decal) => heard.Add($"{name} {decal.Name}");
    }

    private sealed class Stack : Component, IConfigurableObjectsStack
    {
        /// <summary>
        /// Has to be set before a decal is sent, since the stack hands it out as the object that
        /// receives the decal.
        /// </summary>
        internal SceneObject _last = null!;

        public SceneObject GetLastObject() => _last;
    }
}
