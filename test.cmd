@echo off
rem Sets up what is missing, then runs all tests, or with test WORD those with that word in their name.
setlocal
call "%~dp0scripts\prepare.cmd" || exit /b 1
if "%~1"=="" (dotnet test "%~dp0Family.slnx") else dotnet test "%~dp0Family.slnx" --filter "FullyQualifiedName~%~1"
