/*
 * Shows a finger that goes from the middle of a ring to the hero's slot for that kind of cloth.
 * The slot is looked up once, at the start, so the hub must know its hero by then and the hero
 * must have such a slot.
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

    public ClothType ClothType => _clothType;

    protected override void OnStart()
    {
        _dressingEvents = DressingEvents.instance!;
        _slotTransform = _dressingEvents.Hero!.GetSlotByType(_clothType)!.Transform;
    }

    public void ShowTutorial()
    {
        // A show that is turned down raises no event, but a later hide still raises its own.
        if (_dressingEvents.CurrentMovingCloth != null || !_filterBehaviour.IsPermitted())
            return;
        _dressingTutorialVisualization.ShowFingerFromStart(_scroll.Middle, _slotTransform);
        _showTutorial.Raise();
    }

    public void HideTutorial()
    {
        _dressingTutorialVisualization.HideFinger();
        _hideTutorial.Raise();
    }
}
