using Content;
using Content.Words;

return args is ["report", var output] ? CurveReport.Run(output) : Builder.Run(args);
