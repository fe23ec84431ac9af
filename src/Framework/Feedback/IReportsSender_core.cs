using Movra.Core.Support.Reports;

namespace Movra.Managers;

/// <summary>Tells the makers of a player who spoils the game for others.</summary>
public interface IReportsSender_core
{
    delegate void OnReportSendOperationEndHandler(SendLogStatus_core status, string text);

    event OnReportSendOperationEndHandler? OnReportSendOperationEnd;

    void SendReportToServer(ReportData_core? report);
}
