namespace Utils.Movers.Core.LerpMove;

/// <summary>For clients that want to know when a step of their joint failed.</summary>
public interface ILerpClientReportException
{
    void ReportException();
}
