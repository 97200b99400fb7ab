using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>
/// Leads the child through the departments by a left and a right arrow. In the last one, a race button takes the place of the right
/// arrow. Each game derives its interface from this, with its own ways out.
/// </summary>
public abstract class GarageNavigation : SoleComponent<GarageNavigation>
{
    internal DepartmentsController departmentsController = null!;
    internal SceneObject leftArrow = null!;
    internal SceneObject rightArrow = null!;

    /// <summary>Itself a button, or the parent of several. Its animator has the states "RaceButton" and "RaceButtonOnpos".</summary>
    internal SceneObject raceButton = null!;

    /// <summary>False keeps the child from leaving for the race.</summary>
    internal bool canGoMapScene = true;

    private const float RaceButtonSeconds = 1;

    private Animator? _rightArrowAnimator;
    private Animator? _raceButtonAnimator;
    private TapGuard _raceButtonGuard = null!;
    private Tween? _raceButtonMove;
    private float _startPos;

    public int CurrentDepartmentIndex { get; private set; }

    /// <summary>The next department is still on its way to the vehicle.</summary>
    public bool IsMoving { get; private set; }

    private int LastDepartment => departmentsController.GetDepartmentsCount() - 1;

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        _rightArrowAnimator = rightArrow.Get<Animator>();
        _raceButtonAnimator = raceButton.Get<Animator>();
        _raceButtonGuard = raceButton.Add(new TapGuard());
        _startPos = raceButton.Transform.Position.Y;
        foreach (var button in raceButton.GetAllBelow<Button>(Search.All))
            button.Clicked.Add(GoMap);
        departmentsController.GoToDepartment(CurrentDepartmentIndex);
    }

    /// <summary>Left in the middle of a step, the garage doesn't keep the next scene from feeling fingers.</summary>
    protected override void OnDestroy()
    {
        if (IsMoving)
            LockTouches.Unlock();
    }

    public void GoNextDepartment() => GoTo(CurrentDepartmentIndex + 1);

    public void GoPreviousDepartment() => GoTo(CurrentDepartmentIndex - 1);

    /// <summary>The way out of the last department.</summary>
    public abstract void GoMap();

    public void ActivateButtons() => SetButtonsActive(true);

    public void DeactivateButtons() => SetButtonsActive(false);

    private void GoTo(int index)
    {
        if (IsMoving || index < 0 || index > LastDepartment)
            return;
        LockTouches.Lock();
        IsMoving = true;
        var previous = CurrentDepartmentIndex;
        CurrentDepartmentIndex = index;

        if (index == LastDepartment)
            MoveRaceButton(rightArrow.Transform.Position.Y, "RaceButton");
        else if (previous == LastDepartment)
            MoveRaceButton(_startPos, "RaceButtonOnpos");
        leftArrow.Active = index > 0;
        rightArrow.Active = index < LastDepartment;
        DeactivateButtons();

        departmentsController.departments[index].ActivateObjects();
        if (index > previous)
            GarageAnimations.instance!.AnimateNext(() => Arrive(previous));
        else
            GarageAnimations.instance!.AnimatePrevious(() => Arrive(previous));
        departmentsController.GoToDepartment(index);
    }

    private void Arrive(int previous)
    {
        departmentsController.departments[previous].DeactivateObjects();
        ActivateButtons();
        if (CurrentDepartmentIndex < previous)
            _raceButtonAnimator?.Enabled = false;
        LockTouches.Unlock();
        IsMoving = false;
    }

    private void MoveRaceButton(float y, string state)
    {
        _raceButtonGuard.Restart();
        _raceButtonMove?.Kill();
        _raceButtonMove = raceButton.Transform.MoveYTo(y, RaceButtonSeconds);
        _raceButtonAnimator?.Enabled = true;
        _raceButtonAnimator?.Play(state);
    }

    private void SetButtonsActive(bool isActive)
    {
        leftArrow.Get<Button>()!.Interactable = isActive;
        rightArrow.Get<Button>()!.Interactable = isActive;
        _rightArrowAnimator?.Enabled = isActive;
    }
}
