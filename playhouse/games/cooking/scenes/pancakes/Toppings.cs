using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What sauces and sprinkles leave on pancakes and plates.</summary>
internal static class Toppings
{
    private const int States = 3;

    private static readonly string[] _sprinkles = ["#ff6f7d", "#ffd23d", "#5cc8f2", "#7ed957", "#b98be6", "#ffffff"];

    /// <summary>The slot of a pile that toppings come into.</summary>
    public static Identifier Slot => new((int)CafeId.Pancakes);

    public static CafeId[] Sauces => [CafeId.Chocolate, CafeId.Strawberry, CafeId.Honey];

    /// <summary>Sauces cover each other. Sprinkles stay on all of them.</summary>
    private static IEnumerable<CafeId[]> Kinds => [Sauces, [CafeId.Sprinkles]];

    /// <summary>The colors of the topping's drops.</summary>
    public static Color[] ColorsOf(CafeId topping) =>
        topping == CafeId.Sprinkles ? Array.ConvertAll(_sprinkles, Color.Parse) : [Taste.Of(topping).Color];

    /// <summary>Brings what is asked for onto the topmost piece of a pile.</summary>
    public static void AddToppings(this SceneObject room)
    {
        var changer = room.Add(new SkinChangerDecals());
        room.Add(new SkinChangerProxy { _skins = [.. Taste.Toppings.Select(MakeSkin)], _skinChanger = changer });
    }

    /// <summary>Lets toppings grow on a piece.</summary>
    /// <param name="surface">Moves with what is seen of it.</param>
    public static void TakesToppings(this SceneObject piece, Transform surface)
    {
        // Before the others: this is the one that whoever brings a topping finds.
        var hub = piece.Add(new DecalApplierHub());
        var order = piece.Add(new DecalSortingHandler());
        // Or the first drops of two sauces would cover each other.
        var mirror = piece.Add(new ScaleMultiplier { _blotIds = IdsOf(Sauces), _scaleMultiplier = (-1, 1) });
        foreach (var kind in Kinds)
        {
            var applier = piece.Add(new DecalApplier { _target = surface });
            applier._decalApplied.Add(mirror.ChangeState);
            applier._decalStateApplied.Add(order.SetDecalOrder);
            applier._decalStateApplied.Add(static state =>
            {
                Tweens.Finish(state.Transform);
                state.Transform.PunchScale((0.12f, -0.1f), 0.35f, swings: 4);
            });
            hub._decalsAppliers.Add(new DecalsAppliers(new Identifier(IdsOf(kind).SelectedIdentifiers), applier));
        }
    }

    public static IdentifiersData IdsOf(params CafeId[] toppings) => new([.. toppings.Select(static topping => (int)topping)]);

    private static SkinData MakeSkin(CafeId topping) => new()
    {
        _skinIdentifier = new Identifier((int)topping),
        _skinParts = [new SkinPart { _slotIdentifier = Slot, _skinPart = MakeDecal(topping) }],
    };

    private static SceneObject MakeDecal(CafeId topping)
    {
        var decal = new SceneObject($"{topping}", new ObjectIdentifier { _identifiersData = topping });
        SceneObject[] states = [.. Enumerable.Range(1, States).Select(state => decal.Add(MakeState(topping, state)))];
        IAction[] shows = [.. states.Select(state => decal.Add(MakeShow(states, state)))];
        var mark = decal.Add(new Decal { _states = states, _actions = shows });
        mark._overlapped.Add(() => Array.ForEach(states, static state => state.Active = false));
        return decal;
    }

    private static SceneObject MakeState(CafeId topping, int state)
    {
        var isSauce = topping != CafeId.Sprinkles;
        var picture = Content.Figure($"decal-{(isSauce ? "sauce" : "sprinkles")}-{state}");
        if (isSauce)
            picture.Get<Figure>()!.Part("paint").Get<SpriteRenderer>()?.Color = Taste.Of(topping).Color;
        var group = picture.Add(new SortingGroup());
        picture.Add(new RendererSortingChanger { _renderers = [picture.Add(new SortingGroupSetterProxy { _sortingGroup = group })] });
        picture.Active = false;
        return picture;
    }

    private static SimpleAction MakeShow(SceneObject[] states, SceneObject shown)
    {
        var show = new SimpleAction();
        show._actionInvoked.Add(() => Array.ForEach(states, state => state.Active = state == shown));
        return show;
    }
}
