using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Leads to departments that pop up and in, instead of sliding by.</summary>
public sealed class PoppingDepartments : Component
{
    internal DepartmentBase[] departments = [];

    public int CurrentDepartmentIndex { get; private set; }

    public int GetDepartmentsCount() => departments.Length;

    public void GoToDepartment(int index)
    {
        departments[CurrentDepartmentIndex].PopIn();
        departments[index].PopUp();
        departments[index].PrepareCar();
        CurrentDepartmentIndex = index;
    }
}
