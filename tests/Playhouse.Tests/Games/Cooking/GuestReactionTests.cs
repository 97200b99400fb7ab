/*
 * Checks how guests respond to meals, food in the hand, each other's successes, room changes,
 * neglect, cream, juice and handed items. Most tests add guests from the rig, call a dispatcher, a
 * registry or a bus signal, and compare the triggers that Told reads and clears. An expected
 * string lists triggers in the rig's fixed order, not in the order they were set. States are
 * forced with PlayFrom, since triggers do not move the rig's machine.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

public sealed class GuestReactionTests : GuestRig
{
    /// <summary>
    /// The first word is the dish and the rest are tastes. Kiwi stirs nothing special, so Kiwi and
    /// Lemon end in Sour; Lemon and Grapes end in Dance although Lemon is named first, so the
    /// guest's own ranking decides and not the order in the meal.
    /// </summary>
    [Theory]
    [InlineData("Pancakes Honey", "OpenMouth Eat AfterEat")]
    [InlineData("Juice Kiwi", "OpenMouth AfterEat Drink")]
    [InlineData("Juice Kiwi Lemon", "OpenMouth Drink Sour")]
    [InlineData("Juice Lemon Grapes", "OpenMouth Drink Dance")]
    [InlineData("Soup Onion Chilli", "OpenMouth Slurp Steam")]
    [InlineData("Soup Onion", "OpenMouth Slurp Tears")]
    public void A_fox_eats_by_the_dish_and_is_moved_by_the_first_of_its_tastes_that_counts(string meal, string told)
    {
        var fox = AddGuest();
        Host.Root.Add(new EatReactionDispatcher { _mealId = Meal([.. meal.Split(' ').Select(Enum.Parse<CafeId>)]) }).Feed(fox.SceneObject);
        Assert.Equal(told, Told(fox));
    }

    /// <summary>
    /// Three pieces or a cold pile lift the thanks from AfterEat to DeliciousAlways, and both
    /// together bring Freeze. Two pieces that are not cold count as an ordinary meal.
    /// </summary>
    [Theory]
    [InlineData(2, false, "OpenMouth Eat AfterEat")]
    [InlineData(3, false, "OpenMouth Eat DeliciousAlways")]
    [InlineData(2, true, "OpenMouth Eat DeliciousAlways")]
    [InlineData(3, true, "OpenMouth Eat Freeze")]
    public void A_high_pile_is_more_than_a_meal(int pieces, bool isCold, string told)
    {
        var fox = AddGuest();
        var thing = Host.Root.Add("Pile", new BoxCollider(), new BoxColliderConfigurator());
        var pile = thing.Add(new ConfigurableObjectsStack { _overlaidObjectsParametersData = new() });
        for (var i = 0; i < pieces; i++)
        {
            var piece = Host.Root.Add("Piece");
            pile.SetValue(piece.Add(new OverlaidStackPiece { _positionSetter = piece.Add(new PositionSetter()) }));
        }
        var reaction = thing.Add(new StackReactionDispatcher { _mealId = Meal(CafeId.Honey), _objectStack = pile });

        if (isCold)
            reaction.Freeze(fox.SceneObject);
        else
            reaction.EatStack(fox.SceneObject);
        Assert.Equal(told, Told(fox));
    }

    [Fact]
    public void A_mouth_opens_once_and_not_while_that_is_disabled_but_always_closes()
    {
        var fox = AddGuest();
        fox.DisableOpenMouth(0.1f);
        fox.OpenMouth();
        Assert.Equal("", Told(fox));

        // The ban lasts 0.1 seconds, so 0.2 seconds of play outlast it.
        Host.Play(0.2f);
        fox.OpenMouth();
        Assert.Equal("OpenMouth", Told(fox));

        fox.OpenMouth();
        fox.CloseMouth();
        Assert.Equal("CloseMouth", Told(fox));

        // The rig's states do not raise this flag, so it is set by hand to stand for a mouth that
        // is already open.
        fox._animator!.Set("IsOpenMouth", true);
        fox.OpenMouth();
        Assert.Equal("", Told(fox));
    }

    /// <summary>
    /// The last three cases each break one condition: the thing must be food, be in an eatable
    /// state and be carried.
    /// </summary>
    [Theory]
    [InlineData(true, true, true, "OpenMouth")]
    [InlineData(false, true, true, "")]
    [InlineData(true, false, true, "")]
    [InlineData(true, true, false, "")]
    public void Mouths_open_for_food_in_the_childs_hand(bool isFood, bool canBeEaten, bool isCarried, string told)
    {
        var fox = AddGuest();
        var thing = Host.Root.Add("Thing", new BoxCollider(), new DraggableObject { _isDragging = isCarried });
        if (isFood)
            thing.Add(new DefaultEatable()).SetEatState(canBeEaten);
        Host.Root.Add(new CharacterMouthStateController { _animator = fox }).OpenMouth(thing.Get<Collider>()!);
        Assert.Equal(told, Told(fox));
    }

    [Fact]
    public void A_reaction_counts_as_over_just_before_its_end()
    {
        var fox = AddGuest();
        Assert.False(fox.IsBusy());
        // The limit lies between half and 99.5 percent of the clip, so a guest is free again
        // slightly before the state ends. Progress matters in a busy state but not in an idle one,
        // as the check of Idle2 shows.
        foreach (var (progress, isBusy) in ((float, bool)[])[(0.5f, true), (0.995f, false)])
        {
            fox._animator!.PlayFrom("Busy", progress);
            Assert.Equal(isBusy, fox.IsBusy());
        }
        fox._animator!.PlayFrom("Idle2", 0.5f);
        Assert.False(fox.IsBusy());
    }

    [Fact]
    public void Who_took_part_in_a_success_hears_nothing_of_it_and_chance_may_silence_the_others()
    {
        var registry = Host.Root.Add(new GlobalGameplayVisualization());
        var (fox, hippo, rabbit) = (AddGuest(), AddGuest(CafeId.Hippo), AddGuest(CafeId.Rabbit, randomness: 1));
        foreach (var guest in (CommonCharacterAnimator[])[fox, fox, hippo, rabbit])
            registry.Add(guest);

        // The fox is listed as a participant and hears nothing, the hippo reacts, and the rabbit's
        // randomness of 1 silences it. The failure below lists no participants, so the fox is sad
        // as well.
        registry.Done(new CollidedIdentifierPair(1, [], [(int)CafeId.Fox]));
        Assert.Equal(("", "OnOtherHeroDrop", ""), (Told(fox), Told(hippo), Told(rabbit)));

        registry.Failed(new CollidedIdentifierPair(1, [], []));
        Assert.Equal(("Sad", "Sad", ""), (Told(fox), Told(hippo), Told(rabbit)));

        registry.Remove(hippo);
        // A direct call for happiness is not subject to chance: the rabbit cheers too, and just
        // the removed hippo is left out.
        registry.DispatchHappyAnimation();
        Assert.Equal(("Happy", "", "Happy"), (Told(fox), Told(hippo), Told(rabbit)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_way_back_waits_for_the_main_guest_unless_it_has_left(bool isDestroyed)
    {
        var registry = Host.Root.Add(new GlobalGameplayVisualization());
        var (raccoon, fox) = (AddGuest(CafeId.Raccoon), AddGuest());
        raccoon._isMainCharacter = true;
        registry.Add(raccoon);
        registry.Add(fox);
        // A busy fox does not hold up the way back, because it is not marked as a main character.
        Occupy(fox);
        Assert.False(registry.IsMainCharactersBusy());
        Occupy(raccoon);
        Assert.True(registry.IsMainCharactersBusy());

        if (isDestroyed)
            raccoon.SceneObject.Destroy();
        else
            registry.Remove(raccoon);
        // Destruction is given a frame to take effect before the registry is asked again.
        Host.Frame();
        Assert.False(registry.IsMainCharactersBusy());
    }

    [Fact]
    public void Only_the_main_guest_says_goodbye_and_all_greet_the_next_room()
    {
        var (raccoon, fox) = (AddGuest(CafeId.Raccoon), AddGuest());
        raccoon._isMainCharacter = true;
        var channel = Bus.GetChannel<MiniGamesChannel>();
        // No registry is involved here: the guests answer the signals of the bus themselves.
        channel.GetSignal<MiniGamesChannel.ReturnBeganSignal>().Dispatch();
        Assert.Equal(("ToMenu", ""), (Told(raccoon), Told(fox)));
        channel.GetSignal<MiniGamesChannel.EffectBeganSignal>().Dispatch();
        Assert.Equal(("NextRoom", "NextRoom"), (Told(raccoon), Told(fox)));
    }

    [Fact]
    public void A_guest_asks_for_attention_some_time_after_it_was_interrupted()
    {
        var fox = AddGuest();
        fox.SceneObject.Add(new CharacterInactivityVisualizer { _animator = fox, _inactivityTimeInterval = 2 });
        // This click meets an idle guest and interrupts nothing, so three seconds pass without a
        // call for attention.
        fox.PlayClick();
        Host.Play(3);
        Assert.Equal("Click", Told(fox));

        foreach (var (isInRoom, told) in ((bool, string)[])[(false, "AttentionMenu"), (true, "Attention")])
        {
            if (isInRoom)
                Bus.GetChannel<MiniGamesChannel>().GetSignal<MiniGamesChannel.EffectEndedSignal>().Dispatch();
            // Now the click interrupts a busy guest and the interval of 2 runs: nothing after 1.8
            // seconds, a call by 2.2. Before the first EffectEndedSignal it is AttentionMenu,
            // afterwards Attention.
            Occupy(fox);
            fox.PlayClick();
            Assert.Equal("Click", Told(fox));
            Host.Play(1.8f);
            Assert.Equal("", Told(fox));
            fox._animator!.PlayFrom("Idle", 0);
            Host.Play(0.4f);
            Assert.Equal(told, Told(fox));
        }

        Occupy(fox);
        fox.PlayClick();
        Told(fox);
        // With its mouth open and without a return to Idle, the guest lets the whole interval pass
        // in silence.
        fox._animator!.Set("IsOpenMouth", true);
        Host.Play(2.5f);
        Assert.Equal("", Told(fox));
    }

    [Fact]
    public void Cream_is_smeared_only_on_who_is_idle_and_in_its_own_color()
    {
        var fox = AddGuest();
        var face = Host.Root.Add("Cream").Add(new SpriteRenderer());
        fox.SceneObject.Add(new CreamFaceAnimator
        {
            _animator = fox,
            _creamFaceSprite = face,
            _creamColors = [new CreamColor { _creamIdentifier = CafeId.Kiwi, _color = Color.Black }],
        });
        void Smear(CafeId flavor) =>
            Host.Root.Add(new CreamFaceReactionDispatcher { _identifier = Meal(flavor) }).React(fox.SceneObject.Get<Collider>());

        // Two refusals share one assertion: Vanilla has no entry among the cream colours, and Kiwi
        // meets a busy guest. The face stays white in both cases.
        Smear(CafeId.Vanilla);
        Occupy(fox);
        Smear(CafeId.Kiwi);
        Assert.Equal(("", Color.White), (Told(fox), face.Color));

        fox._animator!.PlayFrom("Idle", 0);
        Smear(CafeId.Kiwi);
        Assert.Equal(("CreamFace", Color.Black), (Told(fox), face.Color));
    }

    [Fact]
    public void Layers_of_juice_rise_in_equal_steps_each_over_the_next()
    {
        var tummy = Host.Root.Add(new SpriteColorSetter { _range = 4 });
        var layers = new List<SceneObject>();
        var asked = new List<int>();
        // The handler must add the missing layers during the call, because SetValue goes on to
        // place them. One colour asks for 1, and three colours with one layer present ask for 2.
        tummy._wantingColorsCount.Add(missing =>
        {
            asked.Add(missing);
            for (; missing > 0; missing--)
            {
                layers.Add(Host.Root.Add("Layer", new SpriteRenderer { Order = 1 }));
                tummy.AddSpriteRenderer(layers[^1]);
            }
        });
        tummy.SetValue([Color.White]);
        tummy.SetValue([Color.Black, Color.White, Color.Black]);

        Assert.Equal([1, 2], asked);
        // Three colours share a range of 4, so a step is 4 / 3: the layers rise from -4 to -2.667,
        // -1.333 and 0.
        Assert.Equal([-2.667f, -1.333f, 0], layers.Select(layer => MathF.Round(layer.Transform.LocalPosition.Y, 3)));
        Assert.Equal([1, 0, 0], layers.Select(layer => layer.Get<SpriteRenderer>()!.Order));

        // Two colours need steps of 2, which gives -2 and 0. The third layer is kept and sinks to
        // the bottom at -4, so no new layer is asked for.
        tummy.SetValue([Color.White, Color.White]);
        Assert.Equal([-2, 0, -4], layers.Select(layer => layer.Transform.LocalPosition.Y));
    }

    [Fact]
    public void An_item_goes_to_the_latest_guest_and_arrives_once()
    {
        var (fox, hippo) = (AddGuest(), AddGuest(CafeId.Hippo));
        foreach (var guest in (CommonCharacterAnimator[])[fox, hippo])
            guest.SceneObject.Add(new AttachmentContainer { _itemPlace = guest.Transform });
        var glass = Host.Root.Add("Glass");
        var item = glass.Add(new ItemAttachment { _targetTransform = glass.Transform });
        var arrivals = 0;
        item._attached.Add(() => arrivals++);

        // The first flight would have had 0.6 seconds by the time of the zero check, the second
        // 0.4. As one arrival follows 0.2 seconds later, the second Attach must have replaced the
        // first flight and begun anew.
        item.Attach(fox.SceneObject);
        Host.Play(0.2f);
        item.Attach(hippo.SceneObject);
        Host.Play(0.4f);
        Assert.Equal(0, arrivals);
        Host.Play(0.2f);
        Assert.Equal((1, hippo.Transform.Position), (arrivals, glass.Transform.Position));
    }
}
