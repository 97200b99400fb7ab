using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>
/// The dressing room's ring of clothes of one kind. It opens with a spin that ends at the first set of which the hero wears nothing.
/// </summary>
public sealed class DressingScroll : ClothRing<DressingEvents>
{
    internal ClothType _objectsType;
    internal DressingAutoScrollData _autoScrollData = new();
    internal DressingScrollClothSetsContainer _clothSetsContainer = null!;
    internal DressingInitialClothSetter _initialClothSetter = null!;

    protected override void OnStart()
    {
        base.OnStart();
        VisualizeAutoScroll();
    }

    public void VisualizeAutoScroll()
    {
        _controlButtons.DisableButtons();
        MoveMultipleObjects(_autoScrollData.AutoScrollDirection, _autoScrollData.AutoScrollNumber, _autoScrollData.AutoScrollDuration);
        Delay(EnableButtons, _autoScrollData.AutoScrollDuration);
    }

    /// <summary>Sets of which the hero wears something come last.</summary>
    private protected override IEnumerable<RingCloth<DressingEvents>> SortObjects()
    {
        var applied = _clothSetsContainer.AppliedClothSets;
        return
        [
            .. OfSets(_clothSetsContainer.ClothSets.Except(applied)),
            .. _clothSetsContainer.GetUniqueClothesByType(_objectsType),
            .. OfSets(applied),
        ];
    }

    /// <summary>The spin brings it back to where the setter wants it.</summary>
    private protected override void SetObjectsInitialIndices(List<RingCloth<DressingEvents>> ring)
    {
        var places = _autoScrollData.AutoScrollNumber;
        ring.RearrangeFromCenter();
        ring.Rotate(_initialClothSetter.GetCachedIndex(), _autoScrollData.AutoScrollDirection ? places : -places);
    }

    private IEnumerable<DraggableCloth> OfSets(IEnumerable<DraggableClothSet> sets) =>
        sets.Select(set => set.GetClothByType(_objectsType)!);

    /// <summary>Unless the child has taken something off the hero meanwhile: its end enables them.</summary>
    private void EnableButtons()
    {
        if (Events.IsFree)
            _controlButtons.EnableButtons();
    }
}
