/*
 * Assembles the raccoon as a scene object named Hero: its drawn body and leaning helper, shadow,
 * colliders, clothes, particles and the components that drive them. Make creates the parts first,
 * then Enliven adds what belongs beside the animator, and Drag wires up carrying. One collider is
 * shared by touch, drag and drop. AwaitAt stands apart from this and only stores where the raccoon
 * is to be when the hall is next entered.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon with all that it can do.</summary>
internal static class HeroTemplate
{
    /// <summary>
    /// The place and size in the hall, used for both the start scene and the menu in Make, and for
    /// the stored position in AwaitAt, so that these agree.
    /// </summary>
    private static readonly Vector3 _place = (0, -3.4f);
    private static readonly Vector3 _size = (0.83f, 0.83f, 1);
    /// <summary>
    /// In the hero's own space, at the height of the collider's center, so effects placed here
    /// start from the middle of the body.
    /// </summary>
    private static readonly Vector3 _middle = (0, 2.4f);

    public static SceneObject Make()
    {
        var raccoon = new SchoolRaccoon();
        // Kept in a variable because the hero, the drag and the drop must all refer to this same
        // collider. The child "Back" gets a second one from Skin, which stays on when this one is
        // switched off.
        var skin = Skin();
        var hero = new SceneObject("Hero", new SortingGroup(), skin);
        // Takes the swipes while the raccoon's own collider is switched off, or they would pan the hall.
        hero.Add("Back", Skin(), new TouchGesture { Touched = new SceneEvent(TickleInWardrobe) });
        hero.Add("Shadow", new SpriteRenderer { Sprite = Content.Art("magic_school/hero-shadow"), Order = -10 }, new HeroShadow
        {
            _body = raccoon.Body.Transform,
            _feet = SchoolRaccoon.Feet,
            _belly = raccoon.Body.Get<Figure>()!.Part("body"),
        });
        hero.Add(raccoon.Body);
        hero.Add(raccoon.Lean);

        // Runs once the body is in the hero, as it adds components to the body and hangs the
        // particles on the hero.
        Enliven(raccoon, hero);
        hero.Add(Drag(raccoon, hero, skin));
        hero.Add(new HeroDropElement { _collider = skin });
        hero.Add(new HeroWatchingEyes
        {
            _speed = 10,
            _defaultSemiMajorAxisDistance = 0.06f,
            _eccentricity = 0.5f,
            _positionConstraints = raccoon.Eyes.Pupils,
            _watchingObjects = raccoon.Eyes.Eyes,
        });
        // Only the dressing room has a place and size of its own; start scene and menu get the
        // same values, so the raccoon does not jump between them.
        hero.Add(new HeroInScene
        {
            _inStartScenePosition = _place,
            _inStartSceneScale = _size,
            _inMenuPosition = _place,
            _inMenuScale = _size,
            _inDressingPosition = WardrobeRoom.HeroPlace,
            _inDressingScale = WardrobeRoom.HeroSize,
        });
        return hero;
    }

    /// <summary>When the hall is entered next, the raccoon stands there.</summary>
    public static void AwaitAt(float x)
    {
        // Only x is chosen by the caller; the height is that of _place. Has to be called before
        // the hall reads these values.
        GameDataPrefs.HeroPosition = (x, _place.Y);
        GameDataPrefs.HeroScale = (Vector2)_size;
    }

    /// <summary>In the wardrobe the raccoon's own collider is off: it would keep fingers from the clothes that it wears.</summary>
    private static void TickleInWardrobe()
    {
        // "Back" can be touched in other scenes too, so without this check a swipe there would
        // count as a tap on the raccoon.
        if (MSScenesManager.instance!.CurrentSceneName == SceneName.Dressing)
            MenuEvents.instance!.HeroSimpleTap.Raise();
    }

    /// <summary>
    /// Returns a new collider on each call. It reaches from -1.8 to 1.4 across and from -0.1 to 4.9
    /// upwards, before the hero's scale.
    /// </summary>
    private static BoxCollider Skin() => new() { Size = (3.2f, 5), Offset = (-0.2f, 2.4f) };

    /// <summary>What its clips may call sits beside its animator.</summary>
    private static void Enliven(SchoolRaccoon raccoon, SceneObject hero)
    {
        var (body, animator) = (raccoon.Body, raccoon.Body.Get<Animator>()!);
        // The indices come from the layer names in HeroStateMachine, so a layer moved there is
        // still found here.
        body.Add(new HeroAnimator
        {
            _menuLayerIds = [animator.LayerIndex(HeroStateMachine.HallLayer)],
            _dressingLayerId = animator.LayerIndex(HeroStateMachine.WardrobeLayer),
            _startSceneAnimationLayerId = animator.LayerIndex(HeroStateMachine.ArrivalLayer),
        });
        body.Add(new HeroMagicWands { _wands = raccoon.Wands });
        HeroClothes.AddTo(raccoon);
        // The particles are children of the hero and not of the body, so they do not turn or
        // stretch with the body alone. Hearts start 2 above the middle, at a height of 4.4.
        body.Add(new HeroAnimationParticles
        {
            _magicParticles = hero.Add("Magic", at: _middle, HeroParticles.Magic()),
            _burstForRacoon = hero.Add(HeroParticles.Burst(), at: _middle),
            _heartParticles = hero.Add("Hearts", at: _middle + (0, 2, 0)).Add(HeroParticles.Hearts()),
            _iceParticles = [.. HeroParticles.Ice().Select(ice => hero.Add("Ice", at: _middle).Add(ice))],
        });
    }

    /// <summary>
    /// The hero needs its SortingGroup and the body its HeroSounds before this, as both are read
    /// without a check for null.
    /// </summary>
    private static HeroDrag Drag(SchoolRaccoon raccoon, SceneObject hero, Collider skin)
    {
        var drag = new HeroDrag
        {
            _collider = skin,
            _minDragDistance = 1,
            _dragSpeedCoefficient = 14,

            _heroBody = raccoon.Body.Transform,
            _rotationConstraints = raccoon.Limbs,
            _rotationConstraintsAnimator = raccoon.Lean.Get<Animator>()!,
            _hangingWeight = 0.7f,
            _updateRotationSpeed = 5,

            _sortingGroup = hero.Get<SortingGroup>()!,
            _heroBottomPoint = hero.Transform,
            _minMaxScaleMultiplier = (0.7f, 1),
            _minMaxSortingGroupOrder = (50, 100),
            _draggingSortingLayer = SortingLayers.IdOf("Middle_1"),

            // So far from the hall's ends that all of its answers have room.
            _leftRightEdgePositionX = (-22.8f, 22.8f),
        };
        // Picking up and putting down sound through different routes: the first through the
        // raccoon's own HeroSounds, the second as a shared sound played once on landing.
        drag.HeroDragStart.Add(raccoon.Body.Get<HeroSounds>()!.PlayHeroDragSound);
        drag._landed.Add(() => Content.Sound("shared/put-down").PlayOnce());
        return drag;
    }
}
