using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Offers the parts of one department after the other, until the rocket on the launch pad is complete.</summary>
public sealed class RocketConstuctorManager : SoleComponent<RocketConstuctorManager>
{
    /// <summary>The departments, from the bottom of the rocket up.</summary>
    internal RocketDepartment[] _rocketDepartments = [];

    /// <summary>A part has arrived on the rocket, or else back where it was.</summary>
    internal readonly SceneEvent<bool> _partMoved = new();
    internal readonly SceneEvent _rocketCompleted = new();

    private int cureentDepartment;

    internal RocketDepartment CurrentDepartment => _rocketDepartments[cureentDepartment];

    /// <summary>The names of the parts on the rocket, from the bottom up.</summary>
    internal IEnumerable<string> Choice =>
        from department in _rocketDepartments
        from part in department.Parts
        where part.IsPlaced
        select part.SceneObject.Name;

    internal bool IsComplete => _rocketDepartments[^1].Parts.Any(static part => part.IsPlaced);

    protected override void OnWake() => Publish();

    public void SwitchDepartment() => Switch(cureentDepartment + 1);

    public void UnSwitchDepartment() => Switch(cureentDepartment - 1);

    /// <summary>Puts all parts back into their departments, in other places than before, and offers the first ones.</summary>
    internal void LayOut()
    {
        cureentDepartment = 0;
        foreach (var department in _rocketDepartments)
            department.LayOut();
        Offer();
    }

    /// <summary>Lets whatever is held or on its way arrive at once.</summary>
    internal void FinishMoves()
    {
        foreach (var department in _rocketDepartments)
            foreach (var part in department.Parts)
                part.FinishMove();
    }

    /// <summary>Shows the parts that come next, and no others.</summary>
    internal void Offer()
    {
        foreach (var department in _rocketDepartments)
        {
            if (department == CurrentDepartment)
                department.Show();
            else
                department.Hide();
        }
        LoosenParts();
    }

    /// <summary>Locks all parts: while one is on its way, no other can be taken.</summary>
    internal void FixParts()
    {
        foreach (var department in _rocketDepartments)
            foreach (var part in department.Parts)
                part.IsLoose = false;
    }

    /// <summary>Offers what comes next, after a part has arrived.</summary>
    internal void Accept(RocketDrag part)
    {
        _partMoved.Raise(part.IsPlaced);
        if (part.IsPlaced && part.Department == _rocketDepartments[^1])
            _rocketCompleted.Raise();
        else
            LoosenParts();
    }

    /// <summary>Unlocks the parts on offer, and the uppermost one of the rocket.</summary>
    private void LoosenParts()
    {
        for (var i = 0; i < _rocketDepartments.Length; i++)
            foreach (var part in _rocketDepartments[i].Parts)
                part.IsLoose = i == (part.IsPlaced ? cureentDepartment - 1 : cureentDepartment);
    }

    private void Switch(int next)
    {
        if (next < 0 || next == _rocketDepartments.Length)
            return;
        CurrentDepartment.Hide();
        cureentDepartment = next;
        CurrentDepartment.Show();
    }
}
