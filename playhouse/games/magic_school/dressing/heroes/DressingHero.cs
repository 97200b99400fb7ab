/*
 * Keeps track of what one hero wears and swaps clothes as they are dragged. OnEnable subscribes to
 * the dressing events, and OnStart then fills empty places with default clothes and saves the set.
 * Lifting a worn cloth brings back the default one, and a cancelled move puts the lifted one on
 * again. A drop is tested against the slots and ends in DropSuccess or DropFail. Each of these
 * swaps goes through PutOn, which keeps the visible components, _currentClothes and the costume
 * colors in step.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>Puts clothes on its hero and takes them off.</summary>
public sealed class DressingHero : Component
{
    internal HeroIdentifier _heroIdentifier = null!;
    internal ClothesContainer _clothesContainer = null!;
    internal ClothSlot[] _slots = [];
    internal CostumeRendererContainer _costumeRendererContainer = new();

    /// <summary>What shows where nothing is put on.</summary>
    internal HeroClothSet _defaultClothes = new();

    /// <summary>A cloth called <see cref="ClothName.None"/> stands for a default one.</summary>
    internal HeroClothSet _currentClothes = new();

    private DressingEvents _dressingEvents = null!;

    public SceneEvent ClothDropSuccess { get; } = new();

    public HeroName Name => _heroIdentifier.HeroName;

    protected override void OnEnable()
    {
        _dressingEvents = DressingEvents.instance!;
        ListenUntilDisabled(_dressingEvents.DropClothAtPosition, TryApplyCloth);
        ListenUntilDisabled(_dressingEvents.MoveStartAppliedObject, ToggleDefaultClothes);
        ListenUntilDisabled(_dressingEvents.MoveCancelAppliedObject, ApplyMovingCloth);
        ListenUntilDisabled(Signals.Get<UpdateHeroSignal>(), TryUpdateHero);
    }

    protected override void OnStart()
    {
        InitializeCurrentClothes(_defaultClothes);
        // The dressing room is never without somebody to dress.
        if (_dressingEvents.Hero == null)
            _dressingEvents.SetDressingHero(this);
    }

    public void InitializeCurrentClothes(HeroClothSet defaultClothes)
    {
        foreach (var type in HeroClothSet.Kinds)
        {
            // A null cloth fails this pattern too, so both null and None are replaced by the
            // default, while a cloth with another name stays on.
            if (_currentClothes.GetCloth(type) is { name: not ClothName.None })
                continue;
            // The default set needs a cloth of each kind handled here, as a null would throw two
            // lines on.
            var own = defaultClothes.GetCloth(type)!;
            _currentClothes.SetCloth(own, type);
            own.ToggleComponents(true);
        }
        // Hands over the set itself, and DressingHeroesDataContainer stores that reference. Later
        // changes by PutOn therefore show in the stored data without another signal.
        Signals.Get<SaveHeroClothSetSignal>().Dispatch(Name, _currentClothes);
    }

    public bool IsClothApplied(ClothName clothName) => _currentClothes.HasClothByName(clothName);

    public ClothSlot? GetSlotByType(ClothType type) => Array.Find(_slots, slot => slot.slotType == type);

    public void TryUpdateHero(HeroName name)
    {
        if (name == Name)
            _dressingEvents.SetDressingHero(this);
    }

    /// <summary>
    /// Kind and place must fit the same slot: a hat dropped within the face slot's collider alone
    /// is refused.
    /// </summary>
    public bool CanApplyCloth(Vector3 objectDroppedPosition, DraggableCloth cloth) =>
        Array.Exists(_slots, slot => slot.slotType == cloth.ClothType && slot.slotCollider.Takes(objectDroppedPosition));

    /// <summary>Puts on a cloth that was dropped on it, if it is the hero that is being dressed.</summary>
    public void TryApplyCloth((Vector3 Position, DraggableCloth Cloth) dropped)
    {
        // Also returns when no hero is being dressed, since null differs from every name. Without
        // this test other heroes would raise DropFail for the same drop.
        if (_dressingEvents.Hero?.Name != Name)
            return;
        if (!CanApplyCloth(dropped.Position, dropped.Cloth))
        {
            _dressingEvents.DropFail.Raise();
            return;
        }
        // Comes before the success events, so that their listeners find the new cloth in
        // _currentClothes.
        ApplyMovingCloth();
        ScenesManagerDressing.instance!.SetCanShowButton(true);
        ClothDropSuccess.Raise();
        _dressingEvents.DropSuccess.Raise();
    }

    public void ApplyCloth(ClothName clothName, HeroCloth[] clothes)
    {
        // An unknown name changes nothing, and the present cloth stays on.
        if (Array.Find(clothes, cloth => cloth.name == clothName) is { } found)
            PutOn(found);
    }

    /// <summary>Puts on the hero's own look where the cloth was that a finger has just taken off.</summary>
    public void ToggleDefaultClothes()
    {
        if (_defaultClothes.GetCloth(_dressingEvents.CurrentMovingClothType) is { } own)
            PutOn(own);
    }

    private void ApplyMovingCloth() =>
        ApplyCloth(_dressingEvents.CurrentMovingClothName, _clothesContainer.GetClothesByType(_dressingEvents.CurrentMovingClothType));

    private void PutOn(HeroCloth cloth)
    {
        // The old cloth is hidden before the new one is shown. In the other order, putting on the
        // cloth already worn would leave it hidden.
        _currentClothes.GetCloth(cloth.type)?.ToggleComponents(false);
        cloth.ToggleComponents(true);
        _currentClothes.SetCloth(cloth, cloth.type);
        if (cloth is BodyCostume costume)
            costume.ApplyColorsTo(_costumeRendererContainer);
    }
}
