/*
 * Keeps the current index and, on entering a department, readies the vehicle and reports the visit
 * if a tracker exists. GarageNavigation calls it at its start and on each step.
 */
using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Games.Garage;

/// <summary>Knows the departments in the order in which the child walks through them.</summary>
public sealed class DepartmentsController : SoleComponent<DepartmentsController>
{
    internal DepartmentBase[] departments = [];

    public int currentDepartmentIndex { get; private set; }

    protected override void OnWake() => Publish();

    public int GetDepartmentsCount() => departments.Length;

    public void GoToDepartment(int index)
    {
        // Runs before the index changes, so currentDepartmentIndex still names the department
        // being left.
        departments[index].PrepareCar();
        currentDepartmentIndex = index;
        AppTrackQ7.Current?.SendEventVehicle(ConstantsAnalyticsQ7.VehiclesSceneOpen, "Garage_" + departments[index].SceneObject.Name);
    }
}
