/*
 * Assembles a hero around a Friend, for use in both rooms. Make puts the body under a new root and
 * adds components that refer to each other, so each is made before those that take it: the
 * identifier first, then the HeroAnimator, the layer switcher, and at last HeroInScene, which
 * needs both the identifier and the switcher. Dress adds the clothes and the three slots in
 * between.
 */
namespace Playhouse.Games.Dressing;

/// <summary>A hero of the game with all that it can do, and all that it can wear.</summary>
internal static class FriendTemplate
{
    /// <summary>Where a hero's feet stand, measured from its middle.</summary>
    private static readonly Vector3 _feet = (0, -3.3f);

    public static SceneObject Make(HeroName name)
    {
        var friend = Friend.Make(name, size: 1);
        var body = friend.Body;
        // Lifts the body by 3.3, so that the hero's origin lies at its feet. Scaling then keeps
        // them on the floor: at 1.1 the middle rises to 3.63, and the feet stay where they were.
        body.Transform.LocalPosition = -_feet;
        var hero = new SceneObject($"{name}", new SortingGroup(), body);

        var identifier = hero.Add(new HeroIdentifier { _heroName = name });
        var animator = body.Get<Animator>()!;
        var movements = hero.Add(new HeroAnimator
        {
            _heroIdentifier = identifier,
            _animator = animator,
            _answersLayer = FriendStateMachine.ReactionsLayer,
        });
        var layers = hero.Add(new AnimatorLayerSwitcher
        {
            _animator = animator,
            _heroAnimator = movements,
            menuLayerIds = [FriendStateMachine.StageLayer],
            dressingLayerIds = [FriendStateMachine.DressingLayer],
        });
        // Half the long axis and the eccentricity describe an ellipse: with 0.08 and 0.5, half the
        // short axis is 0.08 × √(1 − 0.25), about 0.069.
        hero.Add(new WatchingEyes
        {
            _speed = 10,
            _semiMajorAxisDistance = 0.08f,
            _eccentricity = 0.5f,
            _positionConstraints = friend.Eyes.Pupils,
            _watchingObjects = friend.Eyes.Eyes,
        });
        Dress(hero, friend, identifier);
        // The same hero serves both rooms, so it gets its place and size for each here.
        hero.Add(new HeroInScene
        {
            _heroIdentifier = identifier,
            _animatorLayerSwitcher = layers,
            _inMenuPosition = StageRoom.PlaceOf(name),
            _inMenuScale = StageRoom.HeroSize,
            _inDressingPosition = DressingRoom.HeroPlace,
            _inDressingScale = DressingRoom.HeroSize,
        });
        return hero;
    }

    private static void Dress(SceneObject hero, Friend friend, HeroIdentifier identifier)
    {
        var clothes = new FriendClothes(friend);
        // The slot on the part "glasses" takes all face pieces, beards and mustaches too.
        hero.Add(new DressingHero
        {
            _heroIdentifier = identifier,
            _clothesContainer = clothes.Container,
            _slots = [Slot(ClothType.Hat, "hat"), Slot(ClothType.FaceAttribute, "glasses"), Slot(ClothType.BodyCostume, "costume")],
            _costumeRendererContainer = clothes.Limbs,
            _defaultClothes = clothes.Own,
        });

        // The figure makes the place and its collider; the slot is added at that place and
        // returned, so that the hero can hold it.
        ClothSlot Slot(ClothType type, string part)
        {
            var (place, reach) = friend.Dressed.AddSlot(part);
            return place.Add(new ClothSlot { slotType = type, slotCollider = reach });
        }
    }
}
