/*
 * Shows a drag by giving the hand two transforms: the scroll's middle cloth and a marker for where
 * it will be worn. OnStart finds the hero's slot and makes the marker, so it must run before
 * ShowTutorial, which moves the marker to suit each cloth.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>The hand brings a cloth of one kind to the hero.</summary>
public sealed class DressingClothTutorial : Component, IDressingTutorial
{
    internal DressingTutorialVisualization _dressingTutorialVisualization = null!;
    internal DressingScroll _scroll = null!;
    internal ClothType _clothType;
    internal IFilterBehaviour _filterBehaviour = null!;
    internal readonly SceneEvent _showTutorial = new();
    internal readonly SceneEvent _hideTutorial = new();

    private DressingEvents _dressingEvents = null!;
    private Transform _slotTransform = null!;

    /// <summary>Where the middle of the cloth will be once the hero wears it.</summary>
    private Transform _wornPlace = null!;

    public ClothType ClothType => _clothType;

    protected override void OnStart()
    {
        _dressingEvents = DressingEvents.instance!;
        _slotTransform = _dressingEvents.Hero!.GetSlotByType(_clothType)!.Transform;
        _wornPlace = SceneObject.Add("Worn place").Transform;
    }

    public void ShowTutorial()
    {
        // While the child drags a cloth or the filter refuses, no hand comes and no event is
        // raised.
        if (_dressingEvents.CurrentMovingCloth != null || !_filterBehaviour.IsPermitted())
            return;
        var cloth = _scroll.Middle;
        // The grip is what meets the slot, so the middle lies opposite: a grip of (0, 1) puts the
        // marker at (0, -1) in the slot's space.
        _wornPlace.Position = _slotTransform.ToWorld(-cloth.SceneObject.Get<DraggableCloth>()!._grip);
        _dressingTutorialVisualization.ShowFingerFromStart(cloth, _wornPlace);
        _showTutorial.Raise();
    }

    public void HideTutorial()
    {
        _dressingTutorialVisualization.HideFinger();
        _hideTutorial.Raise();
    }
}
