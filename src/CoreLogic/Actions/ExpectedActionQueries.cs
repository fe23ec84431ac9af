/*
 * Searches a list of expected actions by type: GetEADOfType returns the first match in list order,
 * subclasses included, or null, and ListHasAnyEADOfType builds on it.
 */
namespace Movra.Logic.ObjectCore;

public static class ExpectedActionQueries
{
    public static T? GetEADOfType<T>(this List<ExpectedActionData_core> expectedActions) where T : ExpectedActionData_core
    {
        foreach (var expected in expectedActions)
            if (expected is T match)
                return match;
        return null;
    }

    public static bool ListHasAnyEADOfType<T>(this List<ExpectedActionData_core> expectedActions) where T : ExpectedActionData_core =>
        expectedActions.GetEADOfType<T>() != null;
}
