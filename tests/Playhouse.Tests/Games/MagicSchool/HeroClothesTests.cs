/*
 * Dresses the raccoon through the events a dragged cloth raises and checks the shown parts, the
 * stored names, the colors and the animator's states. Take makes a cloth the current one, and Drop
 * raises its drop at a place and then clears the current cloth. Shown reads back what is worn, in
 * the order hat, face, costume, which the expected lists must follow. Worn names also go into
 * GameDataPrefs, from where a new visit to the school picks them up.
 */
using Playhouse.Core;
using Playhouse.Games.MagicSchool;
using static Playhouse.Games.MagicSchool.ClothName;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What the school's raccoon wears, in the hall and in an empty wardrobe.</summary>
public sealed class HeroClothesTests : HeroTests
{
    private static HeroDressing Dressing => HeroDressing.instance!;

    private static DressingEvents Hub => DressingEvents.instance!;

    private static HeroColorChange Fur => Dressing.Get<HeroColorChange>()!;

    /// <summary>
    /// A cloth counts only if it has parts and all of them are active. The check for an empty list
    /// matters, since All is true for one.
    /// </summary>
    private static HeroCloth[] Shown =>
        [.. ((ClothType[])[ClothType.Hat, ClothType.FaceAttribute, ClothType.BodyCostume])
            .SelectMany(Dressing.Get<HeroClothesContainer>()!.GetClothesByType)
            .Where(cloth => cloth.componentObjects is not [] && cloth.componentObjects.All(part => part.Active))];

    private static LayerPlayer Wardrobe => LayerOf("Wardrobe");

    /// <summary>
    /// Two entries of Default stand for hat and costume; a face without an attribute adds none. In
    /// the third row an unknown hat becomes Default, "HatDino" as a face is of the wrong kind and
    /// shows nothing, and the costume is kept.
    /// </summary>
    [Theory]
    [InlineData("", "", "", new[] { Default, Default })]
    [InlineData("HatDino", "FaceAttributeMustache", "BodyCostumeGenie", new[] { HatDino, FaceAttributeMustache, BodyCostumeGenie })]
    [InlineData("HatOfAThief", "HatDino", "BodyCostumeDino", new[] { Default, BodyCostumeDino })]
    [InlineData("None", "6", "FaceAttributeMustache", new[] { Default, Default })]
    public void It_comes_in_what_it_wore_last_and_as_itself_where_the_store_makes_no_sense(
        string hat, string face, string costume, ClothName[] shown)
    {
        // The names are stored while another room is open, so the school finds them when it opens.
        Running.Start("Room A");
        GameDataPrefs.CurrentHeroHat = hat;
        GameDataPrefs.CurrentHeroFaceAttribute = face;
        GameDataPrefs.CurrentHeroBodyCostume = costume;
        OpenSchool();

        Assert.Equal(shown, Shown.Select(cloth => cloth.name));
    }

    [Fact]
    public void What_is_put_on_replaces_its_kind_and_is_remembered_until_it_is_taken_off()
    {
        OpenSchool();
        Visit(SceneName.Dressing);
        Drop(HatPirate, ClothType.Hat);
        Drop(BodyCostumeDino, ClothType.BodyCostume);
        // The second hat takes the place of the first, while the costume, being of another type,
        // stays on.
        Drop(HatGenie, ClothType.Hat);
        Assert.Equal([HatGenie, BodyCostumeDino], Shown.Select(cloth => cloth.name));
        Assert.Equal(("HatGenie", "BodyCostumeDino"), (GameDataPrefs.CurrentHeroHat, GameDataPrefs.CurrentHeroBodyCostume));

        Visit(SceneName.Menu);
        Assert.Equal([HatGenie, BodyCostumeDino], Shown.Select(cloth => cloth.name));

        // Picking up a worn cloth takes two steps: it becomes the current one, then the event
        // tells that an applied object starts to move. The slot falls back to Default, and that
        // name is stored too.
        Take(HatGenie, ClothType.Hat);
        Hub.MoveStartAppliedObject.Raise();
        Assert.Equal([Default, BodyCostumeDino], Shown.Select(cloth => cloth.name));
        Assert.Equal("Default", GameDataPrefs.CurrentHeroHat);
    }

    [Fact]
    public void Clothes_lie_over_what_an_answer_puts_on_the_forehead()
    {
        OpenSchool();
        string[] head = [.. Dressing.SceneObject.Find("head")!.Transform.Children.Select(part => part.SceneObject.Name)];
        // Children later in the list lie over earlier ones. The lower bound of 0 also catches a
        // missing part, for which IndexOf gives -1.
        foreach (var thing in (string[])["food-chill", "food-brow-left", "food-brow-right", "potion-brow-left", "potion-brow-right"])
            Assert.InRange(Array.IndexOf(head, thing), 0, Array.IndexOf(head, "glasses"));
    }

    [Fact]
    public void A_cloth_that_misses_the_raccoon_changes_nothing()
    {
        OpenSchool();
        Visit(SceneName.Dressing);
        var answers = new List<string>();
        Hub.DropSuccess.Add(() => answers.Add("on"));
        Hub.DropFail.Add(() => answers.Add("missed"));

        // Six units to the side is a miss. The second drop differs from the raccoon's place in
        // depth as well, which must not count.
        Drop(HatPirate, ClothType.Hat, at: Hero.Position + (-6, 2));
        // However near to the viewer it is carried, and anywhere on the raccoon.
        Drop(HatDino, ClothType.Hat, at: Hero.Position + (0, 1, -3));

        Assert.Equal(["missed", "on"], answers);
        Assert.Equal([HatDino, Default], Shown.Select(cloth => cloth.name));
    }

    [Theory]
    [InlineData(None, true)]
    [InlineData(None, false)]
    [InlineData(BodyCostumeStudent, true)]
    [InlineData(BodyCostumeStudent, false)]
    public void Magic_colors_the_fur_and_soot_the_clothes_too_in_whatever_order_they_hear_of_it(ClothName costume, bool areClothesLast)
    {
        OpenSchool();
        if (costume != None)
            Drop(costume, ClothType.BodyCostume);
        Drop(HatStudent, ClothType.Hat);
        if (areClothesLast)
        {
            // Switching the dressing off and on makes it sign up for the signals anew, so the two
            // values of areClothesLast try both orders of listeners.
            Dressing.Enabled = false;
            Dressing.Enabled = true;
        }
        var before = Looks();

        Signals.Get<HeroChangeToRandomColorSignal>().Dispatch();
        var magic = Looks();
        Assert.NotEqual(before.Face, magic.Face);
        // Without a costume the arm is fur and must change; with one it is sleeve and must keep
        // its color. The comparison of the two sides covers both cases.
        Assert.Equal(costume != None, before.Arm == magic.Arm);
        Assert.Equal(magic.Arm, magic.NearArm);
        Assert.Equal((before.Hat, before.Eye), (magic.Hat, magic.Eye));
        // The default color must bring back all five colors, compared as one tuple.
        Signals.Get<HeroChangeToDefaultColorSignal>().Dispatch();
        Assert.Equal(before, Looks());

        Fur.ChangeToBlackColor();
        var soot = Looks();
        // Soot counts as dark when red, green and blue add up to less than 1.3, where white would
        // give 3. Unlike the magic color it reaches the hat, but the eye stays as it was.
        Assert.All([soot.Face, soot.Arm, soot.NearArm, soot.Hat], color => Assert.True(color.R + color.G + color.B < 1.3f));
        Assert.Equal(before.Eye, soot.Eye);
        Signals.Get<HeroChangeToDefaultColorSignal>().Dispatch();
        Assert.Equal(before, Looks());
    }

    /// <summary>
    /// How the cloth is brought and the emotion it carries together choose the waiting state: four
    /// pairs, four states. Once it is on, the same "spins" and then "Rests" follow in all of them.
    /// </summary>
    [Theory]
    [InlineData("drag", EmotionType.Happy, "LooksForward")]
    [InlineData("drag", EmotionType.Sad, "Doubts")]
    [InlineData("tap", EmotionType.Happy, "AwaitsIt")]
    [InlineData("tap", EmotionType.Sad, "ShrinksBack")]
    public void It_has_an_opinion_of_a_cloth_that_comes_and_is_pleased_once_it_is_on(string way, EmotionType emotion, string state)
    {
        OpenSchool();
        Visit(SceneName.Dressing);
        var cloth = Take(HatPunk, ClothType.Hat, emotion);
        (way == "drag" ? Hub.MoveDragStart : Hub.MoveTapStart).Raise();
        Running.Play(0.3f);
        Assert.Equal(state, Wardrobe.StateName);

        Drop(cloth);
        Hub.MoveDragEnd.Raise();
        Running.Play(0.1f);
        Assert.Equal("spins", Wardrobe.StateName);
        Running.Play(4);
        Assert.Equal("Rests", Wardrobe.StateName);
    }

    /// <summary>
    /// Each room has its own animator layer, and the layer of the room that isn't shown stays at
    /// "Waiting" when the belly is tapped.
    /// </summary>
    [Fact]
    public void In_each_room_the_movements_of_that_room_answer()
    {
        OpenSchool();
        Running.Tap(Belly);
        Assert.Equal(("giggles", "Waiting"), (LayerOf("Hall").StateName, Wardrobe.StateName));

        Visit(SceneName.Dressing);
        Running.Tap(Belly);
        Assert.Equal(("Waiting", "giggles"), (LayerOf("Hall").StateName, Wardrobe.StateName));
        Running.Play(10);
        Assert.Equal("wears-its-paws", Wardrobe.StateName);

        Visit(SceneName.Menu);
        Assert.Equal(("Idle", "Waiting"), (LayerOf("Hall").StateName, Wardrobe.StateName));
    }

    /// <summary>
    /// The expected values follow 0.5 + angle / 30, with 350 taken as -10: 0.5 - 10 / 30 is about
    /// 0.17, and 30 gives 1.5. The result may therefore go above 1.
    /// </summary>
    [Theory]
    [InlineData(350, 0.17f)]
    [InlineData(0, 0.5f)]
    [InlineData(30, 1.5f)]
    public void What_hangs_from_a_hat_swings_with_the_head(float angle, float inclination)
    {
        OpenSchool();
        Drop(HatStudent, ClothType.Hat);
        // With the animator off, the angle set by hand isn't overwritten by a movement of the
        // head.
        Moods.Enabled = false;
        var hats = Dressing.Get<HeroRotatableHats>()!;
        hats._head.Angle = angle;
        Running.Play(0.5f);

        Assert.Equal(inclination, hats.interpolationCoefficient01, 0.01f);
        // Only the worn hat may be active in the tree, and its animator must have been given the
        // same value.
        var moving = Assert.Single(hats._hatAnimators, hat => hat.SceneObject.ActiveInTree);
        Assert.Equal(inclination, moving.GetFloat("Inclination"), 0.01f);
    }

    private static Animator Moods => Dressing.Get<Animator>()!;

    private static LayerPlayer LayerOf(string name) => Moods.Layers[Moods.LayerIndex(name)];

    private static (Color Face, Color Arm, Color NearArm, Color Hat, Color Eye) Looks()
    {
        // Shown begins with the hat, so callers need a hat whose parts contain a sprite; the first
        // sprite stands for the whole.
        var hat = Shown[0].componentObjects[0].GetAllBelow<SpriteRenderer>()[0];
        return (ColorOf("face"), ColorOf("arm-left"), ColorOf("near-arm-left"), hat.Color, ColorOf("pupil-left"));

        static Color ColorOf(string part) => Dressing.Get<Figure>()!.Part(part).Get<SpriteRenderer>()!.Color;
    }

    private static void Drop(ClothName name, ClothType type, Vector3? at = null) => Drop(Take(name, type), at);

    private static void Drop(DressingDraggableCloth cloth, Vector3? at = null)
    {
        // Without a place the cloth lands on the slot of its own type, which is a hit. Clearing
        // the current cloth afterwards keeps it from leaking into the next step.
        Hub.DropClothAtPosition.Raise((at ?? Dressing.GetSlotByType(cloth.clothType)!.Transform.Position, cloth));
        Hub.ResetCurrentMovingCloth();
    }

    private static DressingDraggableCloth Take(ClothName name, ClothType type, EmotionType emotion = EmotionType.Happy)
    {
        var cloth = new DressingDraggableCloth { _clothName = name, _clothType = type, emotionType = emotion };
        Hub.SetCurrentMovingCloth(cloth);
        return cloth;
    }
}
