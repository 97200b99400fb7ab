using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The four who stay in the café throughout.</summary>
internal static class Guests
{
    /// <summary>How far a pupil may go before it leaves the white of its eye.</summary>
    private const float GazeReach = 0.08f;

    /// <summary>The guests from left to right. The raccoon is the main one.</summary>
    public static IReadOnlyList<CafeId> All => [CafeId.Fox, CafeId.Raccoon, CafeId.Hippo, CafeId.Rabbit];

    /// <summary>The numbers by which dishes find them.</summary>
    public static IdentifiersData Ids => new([.. All.Select(guest => (int)guest)]);

    /// <summary>Adds all four guests and returns them from left to right.</summary>
    public static SceneObject[] AddTo(SceneObject root)
    {
        SceneObject[] guests = [.. All.Select(guest => root.Add(Make(guest)))];
        foreach (var guest in guests)
            guest.Get<AnimationStartNotifier>()!._began.Add(movement =>
            {
                if (movement is GuestActions.Attention or GuestActions.AttentionMenu)
                    Array.ForEach(guests, StopWaiting);
            });
        return guests;

        // Whoever asks for attention asks for all, or they would do it in chorus.
        static void StopWaiting(SceneObject guest) => guest.Get<CharacterInactivityVisualizer>()!.Stop();
    }

    /// <summary>
    /// At its place behind the counter. Rooms find all that they need on its own object: <see cref="AttachmentContainer"/>,
    /// <see cref="CommonCharacterAnimator"/>, <see cref="CreamFaceAnimator"/>, the <see cref="SpriteColorSetter"/> of its tummy, the
    /// <see cref="SpriteColorProxy"/> of its moustache, and its straw, an <see cref="IValueSetter{T}"/> of a <see cref="Material"/>.
    /// </summary>
    public static SceneObject Make(CafeId guest)
    {
        var (drawing, x) = LookOf(guest);
        var body = Content.Figure(drawing);
        body.Name = $"{guest}";
        body.Transform.Position = (x, CafePlaces.CounterTop);
        body.Layer = Layers.Guests;
        body.Add(new SortingGroup { Order = CafePlaces.GuestOrder });
        body.Add(new BoxCollider { Size = (2.6f, 4), Offset = (0, 2), IsTrigger = true });
        body.Add(new ObjectIdentifier { _identifiersData = guest });

        var figure = body.Get<Figure>()!;
        var animator = AddMovements(body, guest);
        AddMouth(body, animator);
        AddEyes(body, figure);
        AddMealTraces(body, figure, animator);
        return body;
    }

    private static (string Drawing, float X) LookOf(CafeId guest) => guest switch
    {
        CafeId.Fox => ("fox", -7.35f),
        CafeId.Raccoon => ("raccoon-chef", -4.4f),
        CafeId.Hippo => ("hippo", 4.4f),
        CafeId.Rabbit => ("rabbit", 7.35f),
        _ => throw new ArgumentOutOfRangeException(nameof(guest), guest, "No guest of the café"),
    };

    private static CommonCharacterAnimator AddMovements(SceneObject body, CafeId guest)
    {
        var machine = body.Add(new Animator(GuestStateMachine.MakeFor(guest)));
        var animator = body.Add(new CommonCharacterAnimator
        {
            _animator = machine,
            _isMainCharacter = guest == CafeId.Raccoon,
            _uniqueEatReactionTypes = GuestMeals.Eating,
            _uniqueAfterEatReactionTypes = GuestMeals.AfterEating(guest),
        });
        var touch = body.Add(new TouchReaction { _reaction = animator.PlayClick });
        var voice = body.Add(new GuestVoice { _guest = guest, _touch = touch });
        touch._reaction += voice.Giggle;
        body.Add(new AnimationStartNotifier { _animator = machine })._began.Add(voice.OnMovementBegan);
        // Each after another time, or they would all beg at once.
        body.Add(new CharacterInactivityVisualizer { _animator = animator, _inactivityTimeInterval = 14 + 5 * (int)guest });
        // From the left to the right, once the narrator has said where we are.
        body.Add(new Greetings { _animator = animator, _delay = 1.6f + 0.35f * (int)guest });

        var registry = body.Add(new CharacterSetter());
        body.Add(new EnableEventDispatcher())._enabled.Add(() => registry.AddCharacter(animator));
        body.Add(new DisableEventDispatcher())._disabled.Add(() => registry.RemoveCharacter(animator));
        return animator;
    }

    private static void AddMouth(SceneObject body, CommonCharacterAnimator animator)
    {
        var mouth = body.Add(new CharacterMouthStateController { _animator = animator });
        body.Add(new TriggerEnterProxy())._entered.Add(mouth.OpenMouth);
        body.Add(new TriggerExitProxy())._exited.Add(mouth.CloseMouth);
    }

    private static void AddEyes(SceneObject body, Figure figure)
    {
        var drawn = new FigureEyes(figure);
        var eyes = body.Add(new WatchingEyes
        {
            _data = new WatchingEyesData { _semiMajorAxisDistance = GazeReach },
            _positionConstraints = drawn.Pupils,
            _watchingObjects = drawn.Eyes,
        });
        var states = body.Add(new WatchingEyesStates { _watchingEyes = eyes, _watchState = true });
        body.Get<AnimationStartNotifier>()!._began.Add(body.Add(new MealEyeTracker { _states = states }).OnMovementBegan);
    }

    private static void AddMealTraces(SceneObject body, Figure figure, CommonCharacterAnimator animator)
    {
        var (cream, moustache) = (Drawn("cream"), Drawn("moustache"));
        body.Add(new AttachmentContainer { _itemPlace = figure.Part("item-place").Transform });
        body.Add(new CreamFaceAnimator
        {
            _animator = animator,
            _creamFaceSprite = cream,
            _creamColors = [.. Taste.Flavors.Select(CreamOf)],
        });
        body.Add(new SpriteColorProxy { _sprite = moustache });
        body.Get<AnimationStartNotifier>()!._began.Add(body.Add(new MealTraces
        {
            _cream = body.Add(new TemporaryEffect { _sprite = cream }),
            _moustache = body.Add(new TemporaryEffect { _sprite = moustache }),
            _icicles = body.Add(new TemporaryEffect { _sprite = Drawn("icicles"), _rest = 2, _fading = 0.8f }),
            _straw = body.Add(new Straw { _tube = Drawn("straw") }),
            _bands = TummyBands.AddTo(body, figure.Part("tummy")),
            _steam = [Blow("steam-left", 0, GuestParticles.Steam(-1)), Blow("steam-right", 0, GuestParticles.Steam(1))],
            _tears = [Blow("eye-left", -0.4f, GuestParticles.Tears(-1)), Blow("eye-right", 0.4f, GuestParticles.Tears(1))],
        }).OnMovementBegan);

        SpriteRenderer Drawn(string part) => figure.Part(part).Get<SpriteRenderer>()!;

        // Beside the head, or it would take on the color that a movement gives to that.
        ParticleEmitter Blow(string part, float beside, ParticleEmitter what) =>
            body.Add("Blown", at: figure.Part(part).Transform.Position - body.Transform.Position + (beside, 0), what)
                .Get<ParticleEmitter>()!;
    }

    private static CreamColor CreamOf(CafeId flavor) => new() { _creamIdentifier = flavor, _color = Taste.Of(flavor).Color };
}
