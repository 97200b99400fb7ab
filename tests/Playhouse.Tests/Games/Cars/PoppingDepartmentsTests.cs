using Playhouse.Games.Cars;
using Playhouse.Games.Garage;

namespace Playhouse.Tests.Games.Cars;

public sealed class PoppingDepartmentsTests
{
    [Fact]
    public void The_old_department_pops_in_before_the_new_one_pops_up()
    {
        using var host = new TestHost();
        var calls = new List<string>();
        var departments = host.Root.Add("Departments", new PoppingDepartments
        {
            departments = [new Department(0, calls), new Department(1, calls), new Department(2, calls)],
        }).Get<PoppingDepartments>()!;

        departments.GoToDepartment(2);
        departments.GoToDepartment(1);
        Assert.Equal(["0 in", "2 up", "2 prepared", "2 in", "1 up", "1 prepared"], calls);
        Assert.Equal((1, 3), (departments.CurrentDepartmentIndex, departments.GetDepartmentsCount()));
    }

    private sealed class Department(int number, List<string> calls) : DepartmentBase
    {
        public override void PopIn() => calls.Add($"{number} in");

        public override void PopUp() => calls.Add($"{number} up");

        public override void PrepareCar() => calls.Add($"{number} prepared");
    }
}
