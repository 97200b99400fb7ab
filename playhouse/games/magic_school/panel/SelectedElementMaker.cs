/*
 * Carries one element at a time from the strip to the raccoon's face, and back if it isn't taken.
 * The select signals start it in the state Drag, led by a finger, or Move, flying by itself.
 * Arrive and DropItem set End and raise CheckElementDropPosition; the drop events then lead to
 * DroppingElementHero, which hides the picture, or DroppingElementNotHero, which flies it home.
 * Until then CarriedElement.Picture tells that something is out. If the hall or the app goes
 * first, GiveBack settles the count without a flight.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>Brings elements from the panel to the raccoon. What doesn't get there, for whatever reason, goes back to the panel.</summary>
public sealed class SelectedElementMaker : SoleComponent<SelectedElementMaker>
{
    private static readonly NameId _watchingEyesStart = "WatchingEyesStart";
    private static readonly NameId _watchingEyesFoodStart = "WatchingEyesFoodStart";
    private static readonly NameId _watchingEyesEnd = "WatchingEyesEnd";
    private static readonly NameId _watchingEyesFoodEnd = "WatchingEyesFoodEnd";

    private const float PauseBeforeFlight = 0.2f;
    private const float FlightSeconds = 0.3f;

    internal ScrollPanelelements[] scrollPanelelements = [];

    /// <summary>The raccoon's, which is to be silent while something flies to its mouth.</summary>
    internal string soundGroup = "";

    /// <summary>Units a second with which an element flies back to the panel.</summary>
    internal float _elementMoveBackSpeed = 62.5f;
    internal readonly SceneEvent ElementMoveBack = new();

    private CarriedElement _carried = null!;
    private MenuEvents _menuEvents = null!;
    private MSScenesManager _scenesManager = null!;
    private Transform _heroTransform = null!;
    private Animator _heroAnimator = null!;
    private SelectedElementState _selectedElementState;
    private ScrollPanelelements _selectedElement = null!;
    /// <summary>
    /// Stays set after the carrying ends, so ask _carried.Picture, not this, whether something is
    /// out.
    /// </summary>
    private BaseElement currentBaseElemnt = null!;

    /// <summary>The child has one less for it. What the hint takes costs nothing.</summary>
    private bool _isCounted;

    private bool IsFood => currentBaseElemnt._gameType == GameType.Food;

    protected override void OnWake()
    {
        Publish();
        _carried = Get<CarriedElement>()!;
    }

    protected override void OnEnable()
    {
        // Both must exist before this is enabled, as the handlers use them unchecked.
        _menuEvents = MenuEvents.instance!;
        _scenesManager = MSScenesManager.instance!;
        ListenUntilDisabled(Signals.Get<SelectedElementSignal>(), SetSelectedItem);
        ListenUntilDisabled(Signals.Get<SelectElementOnTapSignal>(), SelectedElementJumpOnTap);
        ListenUntilDisabled(Signals.Get<SelectElementForTutorialSignal>(), SelectedElementTutorialJump);
        ListenUntilDisabled(Gestures.Drag, Dragging);
        ListenUntilDisabled(Gestures.DragEnd, EndDrag);
        ListenUntilDisabled(Gestures.TouchUp, EndLongTap);
        ListenUntilDisabled(Gestures.Cancel, OnCancel);
        ListenUntilDisabled(_menuEvents.ElementDropSuccess, DroppingElementHero);
        ListenUntilDisabled(_menuEvents.ElementDropFail, DroppingElementNotHero);
        ListenUntilDisabled(_scenesManager.LoadSceneButtonPressed, GiveBack);
    }

    protected override void OnStart()
    {
        var hero = HeroInScene.instance!.SceneObject.GetBelow<Figure>(Search.All)!;
        // The flight reads this position anew at each step, so it follows the face while the
        // raccoon moves.
        _heroTransform = hero.Part("face").Transform;
        _heroAnimator = hero.Get<Animator>()!;
    }

    protected override void OnDisable() => GiveBack();

    protected override void OnPause(bool paused)
    {
        // Acts on the return to the app: an element still held is dropped where it is. One that
        // flies by itself is left alone, since DropItem heeds only Drag.
        if (!paused)
            DropItem();
    }

    protected override void OnQuit() => GiveBack();

    /// <summary>The finger carries it from now on.</summary>
    public void SetSelectedItem(BaseElement item, Vector3 position, Transform elementTransform)
    {
        SetUpElementAndHeroAnimator(item, position, elementTransform, SelectedElementState.Drag);
        // Set before the event is raised, so that its listeners find the picture that is dragged.
        _menuEvents.selectedElement = _carried.Picture;
        _menuEvents.ElementDragStart.Raise();
    }

    public void SelectedElementJumpOnTap(BaseElement item)
    {
        SoundSet.Find(soundGroup)?.FadeTo(0, 0.01f);
        Jump(item);
    }

    public void SelectedElementTutorialJump(BaseElement item)
    {
        Jump(item);
        // Must follow Jump, whose setup marks each element as counted. The pause before the flight
        // leaves time for it.
        _isCounted = false;
    }

    /// <summary>
    /// Takes half a second in all: 0.2 of pause and 0.3 of flight. The callback runs before
    /// CheckDrop, which needs the picture, so it must not hide the element.
    /// </summary>
    public void MoveElementToHero(Action? onComplete = null)
    {
        _carried.FlyTo(_heroTransform, FlightSeconds, Arrive, delay: PauseBeforeFlight);

        void Arrive()
        {
            SoundSet.Find(soundGroup)?.FadeTo(1, 0.3f);
            _selectedElementState = SelectedElementState.End;
            Signals.Get<HeroAnimationParametrsSignal>().Dispatch(_selectedElement, currentBaseElemnt);
            onComplete?.Invoke();
            CheckDrop();
        }
    }

    /// <summary>The finger lets go of it.</summary>
    public void DropItem()
    {
        if (_selectedElementState != SelectedElementState.Drag)
            return;
        // Nobody would see what the raccoon makes of it.
        if (GlobalSceneManager.IsChangingScenes)
        {
            GiveBack();
            return;
        }
        // Set before anything is sent, so that a TouchUp or Cancel after the same drag finds End
        // and doesn't send the element home as well.
        _selectedElementState = SelectedElementState.End;
        Signals.Get<EnableScrollMenuDragSignal>().Dispatch(false);
        Signals.Get<HeroAnimationParametrsSignal>().Dispatch(_selectedElement, currentBaseElemnt);
        _menuEvents.ElementDragEnd.Raise();
        CheckDrop();
    }

    /// <summary>The raccoon has it.</summary>
    public void DroppingElementHero()
    {
        // The one taken off the count at selection is not given back here.
        ScrollMenuDragManager.instance!.MoveScrollPanelDown();
        currentBaseElemnt.SwitchParticleState(false);
        _carried.Hide();
        Signals.Get<ToggleCupboardSignal>().Dispatch(false);
    }

    /// <summary>It flies back to its place, wherever the strip has moved that. It belongs to the child again at once.</summary>
    public void DroppingElementNotHero()
    {
        if (_scenesManager.CurrentSceneName != SceneName.Menu || _carried.Picture is not { } picture)
            return;
        ElementMoveBack.Raise();
        _heroAnimator.Set(IsFood ? _watchingEyesFoodEnd : _watchingEyesEnd, true);
        // Sent before the flight, so leaving midway loses nothing: GiveBack finds End and adds no
        // second one. ElementCounts also answers it by centering the element, which is why home
        // can move.
        if (_isCounted)
            Signals.Get<AddElementCountDataSignal>().Dispatch(_selectedElement.UniqeName, 1);
        var home = currentBaseElemnt.elementTransform;
        // The time is fixed at the start from the distance: 25 units at 62.5 a second take 0.4
        // seconds. The speed must be above zero.
        _carried.FlyTo(home, Vector3.Distance(picture.Position, home.Position) / _elementMoveBackSpeed, ReturnToPanel);
    }

    private void SetUpElementAndHeroAnimator(BaseElement item, Vector3 position, Transform elementTransform, SelectedElementState state)
    {
        _isCounted = true;
        _selectedElementState = state;
        // IsFood reads this, so it is set before the animator's parameter is chosen.
        currentBaseElemnt = item;
        // Each element of the strip needs a record with its unique name, or the next line fails on
        // null. Of several, the last counts.
        _selectedElement = Array.FindLast(scrollPanelelements, record => record.UniqeName == item.GetUniqueName())!;
        _carried.Show(_selectedElement.ElementSprite, isPotion: item._gameType == GameType.Potions, position, elementTransform);
        _heroAnimator.Set(IsFood ? _watchingEyesFoodStart : _watchingEyesStart, true);
        Signals.Get<HeroToggleDragAreaSignal>().Dispatch(false);
    }

    private void Jump(BaseElement item)
    {
        SetUpElementAndHeroAnimator(item, item.Transform.Position, item.elementTransform, SelectedElementState.Move);
        MoveElementToHero();
    }

    /// <summary>
    /// Needs the picture, so it has to run before anything hides it.
    /// </summary>
    private void CheckDrop() =>
        _menuEvents.CheckElementDropPosition.Raise((_carried.Picture!.Position, _selectedElement.AnimationTrigger));

    private void Dragging(Gesture gesture)
    {
        // Gestures come in whether or not an element is held; without this check they would pull a
        // flying one off its way, or find no picture at all.
        if (_selectedElementState != SelectedElementState.Drag)
            return;
        _carried.Picture!.Position = gesture.PointAt();
        _menuEvents.ElementDrag.Raise();
    }

    private void EndDrag(Gesture gesture)
    {
        // Moves the picture to the last point first, because the drop is judged by the picture's
        // position.
        Dragging(gesture);
        DropItem();
    }

    /// <summary>The finger was lifted, and no end of a drag has come before.</summary>
    private void EndLongTap(Gesture gesture)
    {
        if (_selectedElementState != SelectedElementState.Drag)
            return;
        _selectedElementState = SelectedElementState.End;
        _menuEvents.ElementDragEnd.Raise();
        Signals.Get<HeroToggleDragAreaSignal>().Dispatch(true);
        // Unlike DropItem, this asks no one about the position: the element goes home even if it
        // is over the raccoon.
        DroppingElementNotHero();
    }

    private void OnCancel(Gesture gesture)
    {
        // Starts the flight afresh from where the picture is now, pause included; FlyTo ends the
        // old one. In the state End the other branch does nothing.
        if (_selectedElementState == SelectedElementState.Move)
            MoveElementToHero();
        else
            EndLongTap(gesture);
    }

    private void ReturnToPanel()
    {
        var panel = ScrollMenuDragManager.instance!;
        // Undoes the lock that the strip put on itself when the element was selected.
        panel.canDrag = panel.canShowPanel = true;
        _carried.Hide();
        Signals.Get<EnableScrollMenuDragSignal>().Dispatch(false);
        // Raises the number on the strip only now, as the element lands. The false keeps it from
        // being marked as new or celebrated as earned.
        if (_isCounted)
            Signals.Get<AddToElementCountSignal>().Dispatch(_selectedElement.UniqeName, 1, false);
    }

    /// <summary>For when there is no time for a flight: the hall goes, or the app.</summary>
    private void GiveBack()
    {
        // Hide clears the picture, so when a scene change, OnDisable and OnQuit follow one
        // another, only the first gives anything back.
        if (_carried.Picture == null)
            return;
        // In End a return flight has already sent its one. Drag and Move have not, so it is added
        // here, except for what the hint took.
        if (_selectedElementState != SelectedElementState.End && _isCounted)
            GameDataPrefs.AddCountByUniqueName(_selectedElement.UniqeName, 1);
        _selectedElementState = SelectedElementState.End;
        _carried.Hide();
        // Reads the number back from the data, after the line above has changed it.
        currentBaseElemnt.SetNumbersFromData();
        // The panel may be gone before this component, so it is not taken for granted here.
        if (ScrollMenuDragManager.instance is { } panel)
            panel.canDrag = panel.canShowPanel = true;
    }
}
