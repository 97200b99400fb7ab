using Director.Trials.Feeding;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials;

/// <summary>
/// A picnic with two things to do, in any order or at once: bring each guest the treat that it thinks of, and tap the fruit that
/// the basket would like.
/// </summary>
internal sealed class FeedingTrial : Trial
{
    // The height is that of what is seen above the table, with the ears. Thoughts are counted from their guests.
    private static readonly (string Name, Vector2 At, float Height, Vector2 Thought)[] _guests =
    [
        ("monkey", (-2.6f, 0.4f), 4.7f, (0.6f, 2.9f)),
        ("penguin", (0.9f, 0.4f), 4.4f, (-0.12f, 2.8f)),
        ("rabbit", (4.3f, 0.4f), 6.3f, (2.57f, 2.5f)),
    ];

    // Tasks know each by its place in these lists.
    private static readonly string[] _treats = ["banana", "carrot", "fish-biscuit", "cupcake", "icecream", "strawberry"];
    private static readonly string[] _fruits = ["apple", "pear", "plum"];

    private static readonly Clip _rustle = new("rustle", 1.4f,
        Clip.Turn(Clip.Whole, (0, 0), (0.12f, 4), (0.34f, -3.5f), (0.56f, 2.5f), (0.8f, -1.5f), (1.1f, 0)),
        Clip.Turn("apple*", (0, 0), (0.18f, -40), (0.42f, 36), (0.66f, -26), (0.9f, 16), (1.15f, -7), (1.4f, 0)));

    /// <summary>A fruit that the basket doesn't want now shakes itself.</summary>
    private static readonly Clip _shake = new("shake", 0.9f,
        Clip.Turn(Clip.Whole, (0, 0), (0.1f, 20), (0.26f, -20), (0.42f, 15), (0.58f, -10), (0.74f, 5), (0.9f, 0)))
    { ForFigures = true };

    protected internal override IReadOnlyList<string> ArtFolders =>
        ["trials/picnic", "trials/playroom", "trials/toys", "shared/particles"];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.AddBackdrop("picnic-garden").Part("crown").WithTouchReaction(_rustle, "rustle");
        root.AddMusic("Music", "menu").PlayOnEnable = true;
        root.AddAudioKit(("picnic", ["right", "not-yet", "picnic-munch"]));

        Guest[] guests =
        [
            .. _guests.Select(guest => AddGuest(root.Add(Figure(guest.Name, scale: 0.8f), guest.At), guest.Height, guest.Thought)),
        ];
        root.Add(Figure("picnic-table"), at: (0.8f, -3.17f));
        var tray = root.Add(Figure("picnic-tray"), at: (0.8f, -2.6f));
        var stall = root.Add(Figure("fruit-stall"), at: (-7.32f, -0.1f));
        var basket = AddBasket(root);

        var picnic = root.Add(new Picnic
        {
            _guests = guests,
            _basket = basket,
            _feeding = AddFeeding(root, tray, guests),
            _picking = AddPicking(root, stall, basket),
            _hand = root.AddHand(),
            _narrator = root.AddNarrator("FeedingTrial", (SpeechType.IntroductionStart, ["picnic-start"])),
        });
        picnic._celebration = root.AddCelebration(replay: picnic.StartOver);
    }

    private static Guest AddGuest(SceneObject figure, float height, Vector2 thought)
    {
        var wish = Wish.AddTo(figure, thought, scale: 1.19f);
        var guest = figure.Add(new Guest { _wish = wish });
        figure.Add(new PointerEyeTracker());
        figure.Add(new TouchReaction { _reaction = guest.Laugh, _sound = Sound("meadow/giggle") });
        figure.Add(new TransformProvider { _target = figure.Get<Figure>()!.Part("mouth.smile").Transform });
        figure.Add(new ObjectIdentifier());

        figure.Add(new BoxCollider { Size = (4, height), Offset = (0, height / 2 - 1.64f), IsTrigger = true });
        wish.SceneObject.Add(new BoxCollider { IsTrigger = true });
        wish.SceneObject.Add(new TouchReaction { _reaction = guest.Beg, _sound = Sound("bubble") });
        foreach (var part in (SceneObject[])[figure, wish.SceneObject])
        {
            part.Add(new TriggerEnterProxy())._entered.Add(guest.OpenMouth);
            part.Add(new TriggerExitProxy())._exited.Add(guest.CloseMouth);
        }
        return guest;
    }

    private static Basket AddBasket(SceneObject root)
    {
        var basket = root.Add(Figure("fruit-basket"), at: (-7.32f, -3.9f)).WithTouchReaction(Movements.Squash, "put-down");
        var wish = Wish.AddTo(basket.Get<Figure>()!.Part("front"), at: (-0.51f, -1.12f), scale: 0.68f);
        // A basket doesn't think: its wish is a sign.
        foreach (var dot in (string[])["dot-small", "dot-big"])
            wish.Get<Figure>()!.Part(dot).Active = false;
        return basket.Add(new Basket { _places = Spots(basket, 2 * _fruits.Length), _wish = wish });
    }

    private static SingleTaskVisualizationHandler AddFeeding(SceneObject root, SceneObject tray, Guest[] guests)
    {
        var places = root.Add(Points(Spots(tray, guests.Length)));
        var treats = root.AddSpawner(_treats, drawing => MakeTreat(drawing, guests), prepare: treat =>
        {
            places.ConfigurePosition(treat);
            treat.Get<Draggable>()!.Enabled = true;
            Chance.Pick([.. guests.Where(static guest => guest.Treat == null)]).ThinkOf(treat);
        });
        var round = new ContactTask().Times(guests.Length);
        var feeding = root.AddContactQuiz("Feeding", treats.AsAnswers(perTask: guests.Length), new TaskDataCollection(round, round, round));
        // Only once the next treats are there, so that they are others.
        feeding.OnEachTask(_ => Array.ForEach(guests, static guest => guest.ClearPlate()));
        return feeding;
    }

    private static SceneObject MakeTreat(string drawing, Guest[] guests)
    {
        // With its cone on the plate.
        var scale = drawing == "icecream" ? 0.8f : 0.92f;
        var treat = new SceneObject(drawing, Figure(drawing, scale), new PopInOnEnable(), new SpawnableObject(),
            new ObjectIdentifier { _identifiersData = Array.IndexOf(_treats, drawing) }).WithTouchReaction(Movements.Squash, "pick-up");
        treat.OnClick(_ => Array.Find(guests, guest => guest.Treat == treat)?.Beg());
        var carried = treat.Draggable();
        var answer = carried.AnswersByContact();

        var toMouth = new MoverToCharacter { _duration = Guest.Reach };
        var bites = new SequencedScalerAsync
        {
            _sequenceData = new()
            {
                _vector3values = [(0.5f, 0.5f, 1), (0.28f, 0.28f, 1), (0, 0, 1)],
                _duration = 1.2f,
                _easeType = Ease.OutExpo,
            },
        };
        var pleasure = new WaiterAsync { _durationData = new() { _duration = 1.5f } };
        pleasure._visualizeBegin.Add(() => treat.Parent!.BurstStars(treat.Transform.Position));
        var reactions = treat.AddReactions(right: [toMouth, bites, pleasure], wrong: []);
        reactions._correctAction.Add(() =>
        {
            carried.Enabled = false;
            treat.Transform.ScaleTo(0.7f, toMouth._duration);
            toMouth.CacheTarget(answer.Touched!);
            answer.Touched!.Get<Guest>()!.Eat();
        });
        reactions._wrongAction.Add(() => answer.Touched!.Get<Guest>()!.Decline());
        return treat;
    }

    private static SingleTaskVisualizationHandler AddPicking(SceneObject root, SceneObject stall, Basket basket)
    {
        string[] stock = [.. _fruits, .. _fruits];
        var places = root.Add(Points(Spots(stall, stock.Length)));
        var fruits = root.AddSpawner(stock, drawing => MakeFruit(drawing, basket), prepare: fruit =>
        {
            fruit.SetParent(stall);
            places.ConfigurePosition(fruit);
            fruit.Get<DefaultFilter>()!.SetState(true);
            basket.Offer(fruit);
        });
        var picking = root.AddTaskQueue("Picking", fruits.AsAnswers(), new TaskDataCollectionShuffled(
            [.. _fruits.Select(static (_, kind) => new ChoiceTask(kind).Times(2))]));
        picking._initialized.Add(_ => fruits.Spawn(stock.Length));
        picking.OnEachTask(basket.Ask);
        return picking;
    }

    private static SceneObject MakeFruit(string drawing, Basket basket)
    {
        var (answer, isOnStall) = (new TaskActionInvoker(), new DefaultFilter());
        var fruit = new SceneObject(drawing, Figure(drawing, scale: 0.62f), new PopInOnEnable(), answer, isOnStall, new SpawnableObject(),
            new ObjectIdentifier { _identifiersData = Array.IndexOf(_fruits, drawing) }).WithTouchReaction(Movements.Squash, "tap");
        fruit.OnTap(_ => answer.DoAction(), isOnStall);

        var hop = new JumperAsync { _localJump = true, _jumpData = new() { _power = 2.2f, _duration = 0.75f } };
        hop._jumpCompleted.Add(() => basket.Catch(fruit));
        var reactions = fruit.AddReactions(right: [hop], wrong: [new ClipPlayerAsync { _clip = _shake }]);
        reactions._correctAction.Add(() =>
        {
            isOnStall.SetState(false);
            basket.Take(fruit);
        });
        reactions._wrongAction.Add(basket._wish.Beat);
        return fruit;
    }

    private static SceneObject[] Spots(SceneObject furniture, int count) =>
        [.. Enumerable.Range(1, count).Select(i => furniture.Get<Figure>()!.Part($"spot-{i}"))];

    private static ConfigurePositionByPoints Points(SceneObject[] spots) =>
        new() { _positionPoints = [.. spots.Select(spot => spot.Transform.Position)] };
}
