/*
 * Narrows LogsSender_core in two steps: the data is made with an empty title and no diagnostics,
 * then the form loses the fields for them. Sending, refusing and answering stay with the base
 * class.
 */
using Movra.Logic;

namespace Movra.Managers;

/// <summary>For servers that take a message with its game, but no logs.</summary>
public class LogsSender : LogsSender_core
{
    protected override FeedbackRequestData_core createNewFeedbackRequestData(string message, string title, string email,
        GameModelBase_core? model, string save, FeedbackType type, bool includeDiagnosticData) =>
        base.createNewFeedbackRequestData(message, title: "", email, model, save, type, includeDiagnosticData: false);

    protected override WebForm FormOf(FeedbackRequestData_core data)
    {
        var form = base.FormOf(data);
        // The base form has these fields even when their texts are empty, so they must be removed
        // by name.
        form.RemoveAll(field => field.Key is "consoleLogs" or "additionalInfo");
        return form;
    }
}
