/*
 * Decides what the raccoon wears and answers the wardrobe's drag events. On start it puts on the
 * remembered clothes; later, the start of a drag swaps the moving cloth for the raccoon's own
 * part, and a drop on a fitting slot or a cancelled drag puts it on. These paths meet in PutOn,
 * which hides the old cloth, shows the new one and records it in _currentClothes. The color
 * signals repaint what is worn, except Default clothes.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Puts clothes on the raccoon and takes them off. Its <see cref="ClothName.Default"/> clothes are its own tuft and limbs, which have the
/// colors of its fur.
/// </summary>
public sealed class HeroDressing : SoleComponent<HeroDressing>
{
    internal DressingClothSlot[] _slots = [];
    internal HeroCostumeRendererContainer _costumeRendererContainer = new();

    /// <summary>What shows where nothing is put on.</summary>
    internal HeroClothSet _defaultClothes = new();
    /// <summary>
    /// Its three fields must be filled before anyone asks what is worn, since the names are read
    /// without a null check.
    /// </summary>
    internal HeroClothSet _currentClothes = new();
    internal Color _sootColor;

    /// <summary>The soot on sleeves, pants and shoes, which are lighter than what is drawn.</summary>
    internal Color _sootyLimbColor;

    private HeroClothesContainer _clothesContainer = null!;
    private DressingEvents _dressingEvents = null!;

    public SceneEvent ClothDropSuccess { get; } = new();

    protected override void OnWake()
    {
        Publish();
        _clothesContainer = Get<HeroClothesContainer>()!;
    }

    protected override void OnEnable()
    {
        // DressingEvents must exist by the time this is enabled, as its events are used at once.
        _dressingEvents = DressingEvents.instance!;
        ListenUntilDisabled(_dressingEvents.DropClothAtPosition, TryApplyCloth);
        ListenUntilDisabled(_dressingEvents.MoveStartAppliedObject, ToggleDefaultClothes);
        ListenUntilDisabled(_dressingEvents.MoveCancelAppliedObject, PutOnMovingCloth);
        ListenUntilDisabled(Signals.Get<HeroChangeToBlackColorSignal>(), ChangeCurrentClothesToBlackColor);
        ListenUntilDisabled(Signals.Get<HeroChangeToDefaultColorSignal>(), ChangeCurrentClothesToDefaultColor);
    }

    protected override void OnStart() => InitializeCurrentClothes();

    public bool IsClothApplied(ClothName clothName) => _currentClothes.HasClothByName(clothName);

    public DressingClothSlot? GetSlotByType(ClothType type) => Array.Find(_slots, slot => slot.slotType == type);

    /// <summary>What shows a cloth that is worn now.</summary>
    internal IEnumerable<SceneObject> PicturesOf(ClothName clothName) =>
        Worn.Where(cloth => cloth.name == clothName).SelectMany(cloth => cloth.componentObjects);

    /// <summary>The fur was painted, and sleeves with it.</summary>
    public void CoverFur()
    {
        // The costume's limb colors go over the fresh fur; with the Default costume the limbs keep
        // the fur's paint.
        if (_currentClothes.bodyCostume is { name: not ClothName.Default } costume)
            costume.ApplyColorsTo(_costumeRendererContainer);
    }

    private void InitializeCurrentClothes()
    {
        // All remembered clothes are gathered before the first PutOn, which writes to the same
        // prefs.
        foreach (var cloth in _clothesContainer.Remembered.ToArray())
            PutOn(cloth);
    }

    private void TryApplyCloth((Vector3 Position, DressingDraggableCloth Cloth) dropped)
    {
        // A drop that misses only raises DropFail; what is worn stays as it is.
        if (!CanApplyCloth(dropped.Position, dropped.Cloth))
        {
            _dressingEvents.DropFail.Raise();
            return;
        }
        // Puts on the cloth that DressingEvents names as moving, not the one passed in, so both
        // must still agree here. It goes on before the events are raised, so that listeners can
        // find it worn.
        PutOnMovingCloth();
        ClothDropSuccess.Raise();
        _dressingEvents.DropSuccess.Raise();
        GameDataPrefs.IsDressingTutorialPassed = true;
    }

    /// <summary>
    /// One slot must match in both kind and place: a hat let go over the face slot's collider alone
    /// fails.
    /// </summary>
    private bool CanApplyCloth(Vector3 position, DressingDraggableCloth cloth) =>
        Array.Exists(_slots, slot => slot.slotType == cloth.clothType && slot.slotCollider.Takes(position));

    private void PutOnMovingCloth()
    {
        // Nothing changes if no cloth of the moving kind has the moving name.
        if (Array.Find(_clothesContainer.GetClothesByType(_dressingEvents.currentMovingClothType), IsMoving) is { } cloth)
            PutOn(cloth);
    }

    private bool IsMoving(HeroCloth cloth) => cloth.name == _dressingEvents.currentMovingClothName;

    /// <summary>The cloth in the child's hand was worn until now.</summary>
    private void ToggleDefaultClothes()
    {
        // PutOn hides the carried cloth and stores the own part's name for that kind, until a drop
        // or a cancel puts a cloth on again.
        if (_defaultClothes.GetCloth(_dressingEvents.currentMovingClothType) is { } own)
            PutOn(own);
    }

    private void PutOn(HeroCloth cloth)
    {
        // The old cloth goes off before the new one comes on: if both are the same, the other
        // order would leave it hidden.
        _currentClothes.GetCloth(cloth.type)?.ToggleComponents(false);
        cloth.ToggleComponents(true);
        // Only the first time counts, before soot can reach the sprites.
        cloth.SaveDefaultColors();
        _currentClothes.SetCloth(cloth, cloth.type);
        // This holds for the Default costume too, whose colors thus replace those that the last
        // costume left on the limbs.
        if (cloth is BodyCostume costume)
            costume.ApplyColorsTo(_costumeRendererContainer);
    }

    private void ChangeCurrentClothesToBlackColor()
    {
        foreach (var cloth in Worn)
            cloth.ChangeSpritesToColor(_sootColor);
        if (_currentClothes.bodyCostume is { name: not ClothName.Default } costume)
            costume.ApplyColorsTo(_costumeRendererContainer, _sootyLimbColor);
    }

    private void ChangeCurrentClothesToDefaultColor()
    {
        // Brings back the saved sprite colors; CoverFur then gives the limbs the costume's own
        // colors, eyes included.
        foreach (var cloth in Worn)
            cloth.ChangeSpritesToDefaultColor();
        CoverFur();
    }

    /// <summary>
    /// Filtered anew at each use, so it follows every change of clothes.
    /// </summary>
    private IEnumerable<HeroCloth> Worn =>
        ((HeroCloth[])[_currentClothes.hat, _currentClothes.faceAttribute, _currentClothes.bodyCostume])
            .Where(cloth => cloth.name != ClothName.Default);
}
